/*
 * Stages a lesson and a quiz on letter sounds, framed by a penguin's walk from the right edge to
 * its igloo on the left. MeetFirst presents the letters in small steps on ice blocks, then the
 * options ask for them, two at a time. Both use the same kind of input handler. The penguin
 * travels along Stops during play, and only the ending takes it into the igloo.
 */
using Tembra.Games.Sets.Meetings;

namespace Tembra.Games.Guided.Game314;

/// <summary>
/// On the ice, the child hears what the frozen letters say and then finds them, while a penguin waddles home.
/// </summary>
public sealed class Game314Scene() : GuidedScene(314, Setting.Ice.Without("igloo"), new LetterSounds(level: 3))
{
    private const int LettersInAStep = 3;
    private const float Path = -1.3f;

    private static readonly Layout OnTheIce = Layout.Ground(y: -3.8f, width: 8.4f);

    /// <summary>Beside the blocks and between them, as the penguin would seem to point to one under it.</summary>
    private static readonly float[] Stops = [4.5f, 0.8f, 0, -0.8f, -2.6f];

    public override Sprite Icon => Pictures.Penguin;
    protected override Line Story => new("Help the penguin get home!", "¡Ayuda al pingüino a llegar a su casa!");

    protected override void Build(Stage stage)
    {
        stage.ShowsExamples();
        var game = stage.Controller(new GP_Game_314ChallengeController());
        // Chunk fills each step with three letters and leaves the rest for the last, so five
        // rounds would give steps of 3 and 2. The sequence is lazy: InIce puts blocks on the stage
        // as it is read, and reading it twice would put them there twice.
        stage.MeetFirst(
            game,
            new Line("Tap each letter to hear its sound.", "Toca cada letra para oír su sonido."),
            Rounds.Select(round => round.Right[0]).Chunk(LettersInAStep).Select(letters => InIce(stage, letters)),
            () => new GP_Game_314InteractionManager()
        );
        stage.Options(
            new()
            {
                Count = 2,
                On = Holders.IceBlock,
                Size = new(2.5f),
                Layout = Layout.At(new(-2.75f, -3.8f), new(2.75f, -3.8f)) with { Anchor = 0 },
                Input = () => new GP_Game_314InteractionManager(),
            }
        );
        stage.PointsAtOptionsWith(game.OptionWiggle);
        stage.Reunites(round => round.Answer, level: -3.8f, step: 1.75f, size: 1.6f);

        stage.Standing(Pictures.Igloo, new Vector2(-4, Path), size: 2.8f, order: -3);
        // Its default order is above the igloo's -3, so the penguin stays in front when it
        // arrives.
        var penguin = stage.Standing(Pictures.Penguin, new Vector2(5.2f, Path), size: 1.9f).Animated(Motions.Sway);
        stage.Travels(penguin, [.. Stops.Select(x => new Vector2(x, Path))], Sounds.Steps, hop: 0.3f);
        stage.Ending.Before.Sound(Sounds.Steps).Move(penguin, new Vector2(-4, Path - 0.2f), 0.8, hop: 0.3f);
    }

    /// <summary>
    /// The places are worked out for the number of letters given, so a shorter last step gets a
    /// spacing of its own. Each block is returned with the line that names its letter.
    /// </summary>
    private static (SceneObject, Line)[] InIce(Stage stage, Choice[] letters) =>
        [
            .. letters.Zip(
                OnTheIce.Places(letters.Length, 0),
                (letter, place) =>
                    (stage.Standing(Holders.IceBlock.With(letter.Picture), place, size: 2.5f, order: 5), letter.Naming)
            ),
        ];
}
