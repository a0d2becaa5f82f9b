using Tembra.Games.Sets.Stories;

namespace Tembra.Games.Challenge.Game296;

/// <summary>In the orchard, the child hears of a snail's journey, and each thing remembered takes it further along a branch.</summary>
public sealed class Game296Scene() : ChallengeScene(296, Setting.Orchard, new SnailsJourney(level: 2))
{
    private const float BranchLevel = 1.2f;
    private const float PhotoTop = 3.7f;
    private const double ClimbTime = 0.5;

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

        var tree = new SceneObject("Up in the tree", stage.Play).Hidden();
        stage.Prop(
            Layout.Branch().Furniture!(stage.Scene.Setting),
            new Vector2(0, BranchLevel),
            parent: tree,
            order: -8
        );
        var pear = stage
            .Prop(Pictures.Pear, new Vector2(-4.4f, BranchLevel - 0.6f), size: 1.2f, tree)
            .Animated(Motions.Sway)
            .Hidden();
        var snail = stage.Prop(
            Actor.Playing(Pictures.Snail)!.Portrait,
            new Vector2(4.2f, BranchLevel + 0.85f),
            size: 1.7f,
            tree
        );
        snail.Scale = new Vector2(-1, 1);
        stage.Rounds[0].Question.After.Effect(Fx.Poof, reading.Book.Owner, 3).Sound(Sounds.Poof).Show(tree);
        // It is the answer to the first question, and must not hang there while that is asked.
        Steps.Together([stage.Rounds[0].Correct.Before, stage.Rounds[0].Skip.Before]).Show(pear).Sound(Sounds.Pop);

        // They climbed a tree, and so are only seen in a photo while that is asked.
        var climb = stage.Rounds.First(round => Equals(round.Right.Choice.Value, Pictures.Tree));
        var memory = new SceneObject("Memory", climb.Group);
        stage.Prop(
            Layout.WashingLine().Furniture!(stage.Scene.Setting),
            new Vector2(0, PhotoTop),
            parent: memory,
            order: -8
        );
        stage.Prop(
            FrameProps.Photo(Hue.Green).With(climb.Lesson.Shown[0]).Fitted(3.2f, 3.2f),
            new Vector2(0, PhotoTop - 1.42f),
            parent: memory
        );
        climb.Question.Before.Fade(tree, 0, ClimbTime);
        Steps.Together([climb.Correct.Before, climb.Skip.Before]).Hide(memory).Fade(tree, 1, ClimbTime);

        // From then on they travel together.
        var ant = stage.Prop(Pictures.Ant, snail.Position + new Vector2(1.4f, -0.4f), size: 0.9f, snail).Hidden();
        var met = stage.Rounds.First(round => Equals(round.Right.Choice.Value, Pictures.Ant));
        Steps.Together([met.Correct.Before, met.Skip.Before]).Show(ant);
        stage.Travels(snail, snail.Position with { X = -3.7f }, Sounds.SlideUp);
        stage.Ending.Before.Sound(Sounds.Munch).Play(snail, Motions.Hop);
        stage.KeepsForEnding();
    }
}
