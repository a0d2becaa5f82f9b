/*
 * Stages a search for shapes in which the same five things stay on a table through all rounds,
 * while the framed shape above them changes. Build stands the things up once, and Offer then
 * offers them anew in each round, right or wrong by their shape. Rounds 2 and 5 are linked: the
 * controller remembers what was found in round 2, and round 5 wants another thing of that shape.
 * HoldUpBesideShape lifts a right answer to the picture and puts it back, with signals that let
 * the controller change layers, shadow and sparkle on the way.
 */
using static Tembra.Games.Challenge.Game499.Game_499ChallengeController;

namespace Tembra.Games.Challenge.Game499;

/// <summary>
/// Five things stand on the playroom table, and the child finds the one that is shaped like the picture.
/// </summary>
public sealed class Game499Scene() : ChallengeScene(499, Setting.Playroom, Hunt)
{
    private const float ThingSize = 1.65f;
    private const float TableTop = -2.3f;
    private const double LiftTime = 0.7;

    private static readonly ShapeHunt Hunt = new(level: 3);
    private const float HeldUpScale = 1.15f;

    /// <summary>The shelf beside the picture, where a thing is held up to it.</summary>
    private static readonly Vector2 BesideShape = new(3.1f, 1);

    /// <summary>The place on the table of each of the lesson's things.</summary>
    private static readonly int[] Places = [2, 4, 0, 3, 1];

    protected override Line Story =>
        new("There are shapes hiding in my things!", "¡Hay figuras escondidas en mis cosas!");

    protected override void Build(Stage stage)
    {
        var table = Layout.Table(TableTop);
        var feet = table.Places(Places.Length, 0);
        stage.Prop(stage.Furniture.Shelf(230, hangs: true).WithPivot(0.5f, 0.93f), BesideShape, order: -8);
        // Thing i stands at place Places[i], so the first is at place 2 and the second at place 4.
        // Places needs a different index for each thing, and the array must keep the lesson's
        // order, since Offer pairs the two by position.
        SceneObject[] things = [.. Hunt.Things.Select((one, i) => Stand(stage, one.Thing, feet[Places[i]]))];
        var shapes = stage.Subjects(new() { On = Holders.Frame, Area = Bounds.Around(new(0, 2.1f), new(3.3f)) });
        var game = stage.Controller(
            new Game_499ChallengeController
            {
                sparkle = Fx.Sparkle.Create(),
                refObjects = [.. shapes.Select(shown => shown[0])],
            }
        );
        // The shapes start out invisible; the question of each round fades in its own, which the
        // controller finds at ChallengeId - 1.
        Array.ForEach(game.refObjects, shape => shape.Alpha = 0);

        stage.Reunites(Hunt.Things.Select(one => one.Thing.Sprite), level: TableTop, size: 1.8f, step: 2);
        stage.Exhibits(stage.Each(round => Holders.Frame.With(round.Lesson.Shown[0])), new Vector2(0, 2), step: 2);
        // All stay on the table from round to round.
        stage.NeedsOneAnswer();
        stage.Effects.shouldCorrectOptionsFadesBeforeChallengeEnds = false;
        stage.HowToPlay = Patter.TapIt;
        foreach (var round in stage.Rounds)
            Offer(round, things, game);

        stage.Key.PalesWhatWasFound = true;
        var again = stage.Rounds[SecondLinkedChallenge - 1];
        var another = new Line("Find another one this time.", "Esta vez busca algo diferente.");
        again.Question.Speech.Signal(game.PaleEarlierAnswer).Say(another);
        // The controller plays this prompt also when the child taps the thing found in round 2,
        // although its shape is right, so the usual words are replaced.
        again
            .FailedPrompt.Speech.Clear()
            .Say(new Line("You found that one before.", "Eso ya lo encontraste antes.") + another);
        // Which thing is left to find is known only during play, so each right one gets a section
        // of its own. If A was found in round 2, NewAnswer is B and the skip goes to B's section.
        // If nothing was found then, NewAnswer is null and no section is chosen.
        foreach (var option in again.Options.Where(option => option.IsRight))
        {
            var told = again.Section($"answer {option.Object.Name}", _ => game.SkipAnimFinished);
            told.Speech.Say(option.Choice.Naming).Signal(game.ClearAnswer).Wait(ChallengeController.AnswerOutTime);
            again.Skip.Before.GoTo(told, when: () => game.NewAnswer == option.Object);
        }
        stage.KeepsWhatFollows();
        stage.Prop(table.Furniture!(stage.Scene.Setting), new Vector2(0, TableTop), order: -8);
    }

    /// <summary>
    /// The spot stays where it is while the thing moves away from it and back. The controller
    /// reaches the shadow and the glitter through the thing's parent, so both belong under the
    /// spot.
    /// </summary>
    private static SceneObject Stand(Stage stage, Thing thing, Vector2 feet)
    {
        // Raises the middle so that the lowest painted point touches the table: if that point is
        // at -0.8, the spot lies 0.8 above the feet.
        var lift = -thing.Sprite.Fitted(ThingSize, ThingSize).PaintedBounds.Min.Y;
        var spot = new SceneObject("Spot", stage.Play) { Position = feet + Vector2.UnitY * lift };
        var option = stage.Prop(thing, spot.Position, ThingSize, spot).AsOption().OnPlate();
        stage
            .Prop(Props.Shadow(110), feet, parent: spot, order: -7)
            .AsHomeShadow()
            .Add(new FadesWith { Leader = option.Picture() });
        Fx.Sparkle.At(spot.Position, spot).Owner.Name = Glitter;
        return option;
    }

    private static void Offer(StagedRound round, SceneObject[] things, Game_499ChallengeController game)
    {
        round.Question.Before.Signal(game.RefObjectFadeIn);
        foreach (var (one, thing) in Hunt.Things.Zip(things))
        {
            // Whatever shares the shape of this round's own thing is right, so a round can have
            // more than one right answer.
            var option = round.Offer(thing, ShapeHunt.Choice(one), one.Shape == Hunt.Things[round.Index].Shape);
            if (!option.IsRight)
                continue;
            var feedback = round.Correct;
            // With several right answers in a linked round, each needs its own naming and lift.
            // The controller's FeedbackTime reads the override only for these two challenges; in
            // the others, the round's common feedback is used.
            if (round.Number is FirstLinkedChallenge or SecondLinkedChallenge)
            {
                feedback = round.Section($"right answer {thing.Name}", _ => game.CorrectAnswerFinished);
                feedback.Speech.Say(Patter.Praise(round.Number) + option.Choice.Naming);
                option.Data.overrideAutoCompleteTimeOnTimeline = feedback.Start;
            }
            HoldUpBesideShape(feedback, thing, game);
        }
        round.Turns.Add(
            new Turn(Move.Tap(things[round.Index]), Move.Tap(round.Options.First(option => !option.IsRight).Object))
        );
    }

    private static void HoldUpBesideShape(Section feedback, SceneObject thing, Game_499ChallengeController game)
    {
        // The layer changes before the lift, so that the thing passes in front of the others. Its
        // lowest painted point ends on the shelf even when enlarged: at -0.8, the middle goes to 1
        // + 1.15 * 0.8 = 1.92.
        feedback
            .Before.Signal(game.ScaleUpObjectSetLayer)
            .Move(
                thing,
                BesideShape - HeldUpScale * thing.Picture().Sprite!.PaintedBounds.Min.Y * Vector2.UnitY,
                LiftTime
            )
            .Scale(thing, HeldUpScale, LiftTime)
            .Wait(LiftTime);
        // The position is read while the scene is built, when the thing still stands on the table,
        // so this brings it home. Only after it has landed do its old layer and its shadow return.
        feedback
            .After.Move(thing, thing.Position, LiftTime)
            .Scale(thing, 1, LiftTime)
            .Wait(LiftTime)
            .Signal(game.ScaleUpObjectResetLayer)
            .Signal(game.SparkleAdjust)
            .Signal(game.RefObjectFade);
    }
}
