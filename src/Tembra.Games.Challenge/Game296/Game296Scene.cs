using Tembra.Games.Sets.Stories;

namespace Tembra.Games.Challenge.Game296;

/// <summary>In the orchard, the child hears of a snail's journey, and each thing remembered takes it further along a plank to its pear.</summary>
public sealed class Game296Scene() : ChallengeScene(296, Setting.Orchard, new SnailsJourney(level: 2))
{
    private const float PlankTop = 1.2f;
    private const int PlankLength = 920;

    public override Sprite Icon => Pictures.Snail;

    protected override Line Story =>
        new("This book is about a hungry snail!", "¡Este libro trata de un caracol con hambre!");

    protected override Round Adapted(Round round, int challenge) => Lesson.Briefly(round);

    protected override void Build(Stage stage)
    {
        var reading = new Reading(stage, Hue.Green);
        var game = stage.Controller(
            new Game_296_IntroScript
            {
                IntroPromptTime = reading.PageTimes,
                IntroRepeatPrompt = reading.ReminderTimes,
                book = [reading.Book.Owner],
            }
        );
        reading.OpenedBy(new Game_296_InteractionManager { IntroInstance = game }, game.IntroPauseTimeLine);
        stage.Options(
            new()
            {
                OnHue = FrameShapes.Signpost,
                Size = new(3, 3.3f),
                Layout = Layout.Ground(y: -3.8f),
            }
        );

        var walk = new SceneObject("The way to the pear", stage.Play).Hidden();
        stage.Shelf(PlankLength, new Vector2(0, PlankTop), walk, order: -8);
        var pear = stage.Standing(Pictures.Pear, new Vector2(-5, PlankTop), size: 1.2f, walk).Hidden();
        var snail = stage.Prop(
            Actor.Playing(Pictures.Snail)!.Portrait,
            new Vector2(4.2f, PlankTop + 0.85f),
            size: 1.7f,
            walk
        );
        snail.Scale = new Vector2(-1, 1);
        stage.Rounds[0].Question.After.Effect(Fx.Poof, reading.Book.Owner, 3).Sound(Sounds.Poof).Show(walk);
        // It is the answer to the first question, and must not be there while that is asked.
        stage.Rounds[0].Solved.Before.Show(pear).Sound(Sounds.Pop);

        // The snail is seen under it again.
        var hiding = stage.Rounds.First(round => Equals(round.Right.Choice.Value, Pictures.Mushroom));
        var mushroom = stage
            .Standing(Pictures.Mushroom, new Vector2(0, PlankTop), size: 3.6f, hiding.Group, order: -1)
            .Hidden();
        hiding
            .Solved.Before.Signal(
                () => mushroom.Position = mushroom.Position with { X = snail.Position.X },
                "over the snail"
            )
            .Show(mushroom)
            .Play(mushroom, Motions.PopIn);

        // They come to the tree at the end of the plank.
        var climbed = stage.Rounds.First(round => Equals(round.Right.Choice.Value, Pictures.Tree));
        var tree = stage
            .Standing(Pictures.Tree, new Vector2(-4.6f, PlankTop), size: 2.7f, parent: walk, order: -3)
            .Hidden();
        climbed.Solved.Before.Show(tree).Play(tree, Motions.PopIn);

        // From then on they travel together.
        var ant = stage.Prop(Pictures.Ant, snail.Position + new Vector2(1.4f, -0.4f), size: 0.9f, snail).Hidden();
        var met = stage.Rounds.First(round => Equals(round.Right.Choice.Value, Pictures.Ant));
        met.Solved.Before.Show(ant);
        stage.Travels(snail, snail.Position with { X = -3.7f }, Sounds.SlideUp);
        stage.Ending.Before.Sound(Sounds.Munch).Play(snail, Motions.Hop);
    }
}
