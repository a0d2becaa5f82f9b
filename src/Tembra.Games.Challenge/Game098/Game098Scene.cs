/*
 * Has the child set the gem with a picture's first letter into a slot on a board, while a fairy
 * travels towards a castle. Build lays out the slot, the picture, four gem options and the fairy's
 * path. The interaction manager sends each release to the drop check, even one over nothing, and
 * the controller flies a right gem to its place while scaling it.
 */
using Tembra.Games.Sets.GemLights;

namespace Tembra.Games.Challenge.Game098;

/// <summary>
/// In the forest, the child sets the gem with a picture's first letter beside it, and a fairy flies home.
/// </summary>
public sealed class Game098Scene() : ChallengeScene(98, Setting.MagicalForest, new FirstLetter(level: 4))
{
    private const float SetSize = 1.05f;

    /// <summary>
    /// The picture stands at the mirrored x, 1.55, at the same height, so slot and picture share
    /// the board evenly.
    /// </summary>
    private static readonly Vector2 Slot = new(-1.55f, 2.2f);

    /// <summary>From the slot as far as the other end of the board.</summary>
    private static readonly Vector2 WholeBoard = new(9.6f, 3.3f);

    public override Sprite Icon => Actor.Fairy.Portrait;

    protected override Line Story =>
        new("Letter gems light the fairy's way home!", "¡Las gemas con letras llevan al hada a su casa!");

    protected override void Build(Stage stage)
    {
        stage.Controller(new Game_098_Refresh_ChallengeController());
        stage.Board(520, 260, new Vector2(0, Slot.Y), order: -12);
        stage.Subjects(new() { IsBare = true, Area = Bounds.Around(Slot with { X = -Slot.X }, new Vector2(2.4f)) });
        // Drops count well beyond the slot, so a gem let go over the picture's half still reaches
        // it.
        var setting = stage.DropZone(Slot, size: 2.4f).Reaching(WholeBoard);
        stage.Options(
            new()
            {
                Count = 4,
                OnHue = Holders.Gem,
                Size = new(2),
                Layout = Layout.Ground(y: -3.8f),
                DropOn = [setting],
                FreshEachRound = true,
                Input = () => new Game_098_Refresh_InteractionManager(),
            }
        );
        // The controller reads this scale as the end size of a right gem, which goes from its
        // option size to 1.05 during the flight.
        foreach (var round in stage.Rounds)
            round.Right.Record.targetObjData[0].spriteObject!.Scale = new Vector2(SetSize);

        stage.Decoration(Pictures.Castle, new Vector2(4.6f, -1.2f), size: 2.5f);
        stage.KeepsWhatFollows();
        // Starts at the left, level with the end of its journey at x = 5, beside the castle.
        var fairy = stage.Prop(Actor.Fairy.Portrait, new Vector2(-5, -0.4f), size: 1.3f).Animated(Motions.Bob);
        Fx.Twinkle.Create(fairy);
        stage.Travels(fairy, to: new Vector2(5, -0.4f), Sounds.Magic, hop: 0.4f);
        stage.LightsTheWay(first: new Vector2(-4.1f, -1.7f), step: 1.75f);
        // Over each letter is what it begins.
        stage.Reunites(
            round => Holders.Bubble.With(round.Lesson.Shown[0]).Resting(Posture.Floats),
            level: 1.6f,
            step: 1.95f,
            size: 1.75f
        );
    }
}
