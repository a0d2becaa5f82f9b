/*
 * Runs a story and then questions about it, in which every solved round moves a snail one stop
 * along a plank. Build first wires the book to the controller and the tap handler, then makes the
 * plank with its props under one hidden parent. That parent is shown after the first question,
 * where the book goes up in a puff. The rounds about the mushroom, the tree and the ant are looked
 * up by their answer and get extra props, written before the moves that all rounds share. The
 * ending takes the snail to its pear.
 */
using Tembra.Games.Challenge.Sets.Stories;

namespace Tembra.Games.Challenge.Game296;

/// <summary>
/// In the orchard, the child hears of a snail's journey, and each thing remembered takes it further along a plank to
/// its pear.
/// </summary>
public sealed class Game296Scene() : ChallengeScene(296, Setting.Orchard, new SnailsJourney(level: 2))
{
    private const float PlankTop = 0.3f;
    private const int PlankLength = 780;
    /// <summary>
    /// The journey runs to the left, from 4.2 down to -1.8, which is why the snail is mirrored
    /// below.
    /// </summary>
    private const float Start = 4.2f;
    private const float End = -1.8f;
    private const double LegTime = 0.9;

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

        // Parent of what stays on the plank, so that a single Show reveals it all. Things hidden
        // in their own right, such as the pear, wait for their own step.
        var walk = new SceneObject("The way to the pear", stage.Play).Hidden();
        stage.Shelf(PlankLength, new Vector2(0.7f, PlankTop), walk, order: -8);
        var pear = stage.Standing(Pictures.Pear, new Vector2(End - 1.5f, PlankTop), size: 1.2f, walk).Hidden();
        var snail = stage.Prop(
            Actor.Playing(Pictures.Snail)!.Portrait,
            new Vector2(Start, PlankTop + 0.85f),
            size: 1.7f,
            walk
        );
        snail.Scale = new Vector2(-1, 1);
        stage.Rounds[0].Question.After.Effect(Fx.Poof, reading.Book.Owner, 3).Sound(Sounds.Poof).Show(walk);
        // It is the answer to the first question, and must not be there while that is asked.
        stage.Rounds[0].Solved.Before.Show(pear).Sound(Sounds.Pop);

        // The snail is seen under it again, out of the rain.
        var hiding = Round(Pictures.Mushroom);
        var shelter = new Vector2(Stop(hiding), PlankTop);
        SceneObject[] weather =
        [
            stage.Prop(Pictures.Rain, shelter + new Vector2(-2.2f, 2.8f), size: 1.7f, hiding.Group, order: -2),
            stage.Prop(Pictures.Rain, shelter + new Vector2(2.2f, 2.8f), size: 1.7f, hiding.Group, order: -2),
            stage.Standing(Pictures.Mushroom, shelter, size: 3.6f, hiding.Group, order: -1),
        ];
        foreach (var thing in weather)
            hiding.Solved.Before.Show(thing.Hidden()).Play(thing, Motions.PopIn);

        // In the end, what they passed on the way is still there.
        var mushroom = stage.Standing(Pictures.Mushroom, new Vector2(3, PlankTop), size: 2.4f, walk).Hidden();
        var leaf = stage.Prop(Pictures.Leaf, new Vector2(0.9f, PlankTop + 0.25f), size: 1.3f, walk).Hidden();
        leaf.Rotation = -45;
        stage.Rounds[^1].Solved.After.Enters(mushroom).Enters(leaf);

        // It grows beside the pear.
        var climbed = Round(Pictures.Tree);
        var tree = stage.Standing(Pictures.Tree, new Vector2(End, PlankTop), size: 3.6f, walk, order: -3).Hidden();
        climbed.Solved.Before.Show(tree).Play(tree, Motions.PopIn);

        // From then on they travel together.
        var ant = stage.Prop(Pictures.Ant, snail.Position + new Vector2(1.3f, -0.4f), size: 0.9f, snail).Hidden();
        ant.Picture().FlipX = true;
        Round(Pictures.Ant).Solved.Before.Show(ant);

        var ground = snail.Position.Y;
        // All of these moves are written here and only played later, so the height is read once,
        // while the snail still stands on the plank.
        foreach (var round in stage.Rounds)
            round
                .Solved.Before.Sound(Sounds.SlideUp)
                .Move(snail, round == climbed ? new(End - 0.4f, ground + 1.6f) : new(Stop(round), ground), LegTime);
        // The wait lasts as long as the move, so that the munching starts when the snail has
        // arrived.
        stage
            .Ending.Before.Move(snail, new Vector2(End - 0.5f, ground), LegTime)
            .Wait(LegTime)
            .Sound(Sounds.Munch)
            .Play(snail, Motions.Hop)
            .Effect(Fx.Hearts, pear)
            .Say(new("Snail got his pear at last!", "¡Por fin Caracol llegó a su pera!"));

        // First throws if no round has this answer, so the lesson must contain the mushroom, the
        // tree and the ant.
        StagedRound Round(Thing answer) => stage.Rounds.First(round => Equals(round.Right.Choice.Value, answer));

        // Splits the way evenly by round number: with five rounds, number 2 stops at 4.2 - 6 × 0.4
        // = 1.8. The cast keeps the division from dropping its fraction.
        float Stop(StagedRound round) => float.Lerp(Start, End, (float)round.Number / stage.Rounds.Count);
    }
}
