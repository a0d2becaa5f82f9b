/*
 * Stages a two-card choice together with a plant whose growth counts the solved rounds. Build lays
 * out the cards, puts a frame over each place and gives both frames to
 * GP_Game_222_ChallengeController, which fades frames and cards together. Each round's solved
 * steps call back into that controller and then swap one plant picture for the next. The ending
 * gathers the living things of the rounds on both sides of the plant.
 */
namespace Tembra.Games.Guided.Game222;

/// <summary>
/// In the orchard, the child tells which of two things is alive, while a seed between them grows into a tree.
/// </summary>
public sealed class Game222Scene() : GuidedScene(222, Setting.Orchard, new LivingThings(level: 2))
{
    private const int FrameSide = 260;

    private static readonly Vector2[] Places = [new(-3.1f, 1.4f), new(3.1f, 1.4f)];
    private static readonly Vector2 Soil = new(0, -3.5f);

    /// <summary>
    /// Indexed by round: solving one hides entry Index and shows entry Number, which is one higher.
    /// The first round thus turns the acorn into the sprout of size 1.3. Six entries serve five
    /// rounds; a sixth round would index past the end.
    /// </summary>
    private static readonly (Sprite Picture, float Size)[] Growth =
    [
        (Pictures.Acorn, 1),
        (Pictures.Sprout, 1.3f),
        (Pictures.Sprout, 1.8f),
        (Pictures.Tree, 2.2f),
        (Pictures.Tree, 2.8f),
        (Pictures.Tree, 3.4f),
    ];

    protected override Line Story =>
        new("Living things grow. Watch this little acorn!", "Los seres vivos crecen. ¡Mira esta bellota!");

    /// <summary>The plant is alive too, but no answer.</summary>
    private static readonly Line OnTheCards = new("Look at the two cards.", "Mira las dos tarjetas.");

    protected override void Build(Stage stage)
    {
        stage.Options(
            new()
            {
                Count = 2,
                On = Cards.Blank(Hue.White),
                Size = new(3.2f),
                Layout = Layout.At(Places),
            }
        );
        var yellow = Props.Frame(FrameSide, FrameSide, Hue.Yellow);
        var frames = Array.ConvertAll(Places, place => stage.Prop(yellow, place, order: 20).HeldUp(stage).Picture());
        // The frames start transparent because RevealOptions, set below, fades them in along with
        // the cards.
        frames[0].Alpha = frames[1].Alpha = 0;
        var game = stage.Controller(
            new GP_Game_222_ChallengeController
            {
                yellowFrame = yellow,
                greenFrame = Props.Frame(FrameSide, FrameSide, Hue.Green),
                leftCardFrame = frames[0],
                rightCardFrame = frames[1],
            }
        );
        stage.RevealOptions = game.FadeInOptions;
        var plant = Array.ConvertAll(Growth, size => stage.Standing(size.Picture, Soil, size.Size).Hidden());
        // The plants are all created hidden, so the first stage has to be switched on before any
        // round is solved.
        plant[0].Active = true;
        stage.Prop(OutdoorArt.Soil, Soil, size: 1.9f, order: 1);
        foreach (var round in stage.Rounds)
        {
            round.Question.Speech.Clear().Say(OnTheCards + round.Lesson.Question);
            round.Prompt.Speech.Clear().Say(OnTheCards + round.Lesson.Question + round.Lesson.Hint);
            round
                .Solved.After.Signal(game.FadeOutOptions)
                .Hide(plant[round.Index])
                .Show(plant[round.Number])
                .Play(plant[round.Number], Motions.PopIn)
                .Sound(Sounds.SlideUp)
                .Wait(0.6);
        }
        stage.Ending.Before.Signal(game.ChangeMouthSprite);
        // All that was alive on the cards is beside the tree.
        Sprite[] living =
        [
            .. stage
                .Rounds.Select(round =>
                    round.Options.First(option => ((Thing)option.Choice.Value).Topic == Topic.Animals)
                )
                .DistinctBy(option => option.Choice.Value)
                .Select(option => Cards.Blank(Hue.Green).With(option.Choice.Picture)),
        ];
        // The first two living things stand on the left and the rest on the right. Repeats were
        // dropped above, so the rounds must supply at least two different ones, or the range
        // throws.
        stage.Reunites(living[..2], level: -3.7f, step: 1.6f, size: 1.5f, middle: -3.2f);
        stage.Reunites(living[2..], level: -3.7f, step: 1.6f, size: 1.5f, middle: 3.2f);
    }
}
