/*
 * Builds a frog game on a stage: the shared picture, the option buttons, a tappable frog and the
 * closing scene with the fly. FrogGame registers the controller first, then fills in the members
 * it needs and ties its methods to the script. The frog, the fly and the options share one input
 * type, and interactionObj decides what a tap does. After the questions, the fly's section pauses
 * the timeline until a tap on the fly sends the controller to the meal.
 */
namespace Tembra.Games.Challenge.Sets.Frogs;

/// <summary>Stages the games of a hungry frog, who gets a fly once all the questions are answered.</summary>
public static class FrogStaging
{
    private const double LeapTime = 0.6;
    private static readonly Vector2 FlyPlace = new(0, 1);

    /// <summary>On a lily pad, behind its letter.</summary>
    private static readonly Vector2 BackOfPad = new(0, 0.5f);
    private static readonly Bounds PictureArea = Bounds.Around(new Vector2(0, 2.1f), new Vector2(7.4f, 3.2f));

    /// <summary>
    /// Keys are time, x and y. The frog is 3.6 times its size and 2 units lower from 0.6 to 1.1
    /// seconds, then back in place at 1.6. The clip bears the ScreenJump name because
    /// FrogButtonsInput sets that trigger.
    /// </summary>
    private static readonly AnimationClip TowardsTheChild = new AnimationClip(FrogButtonsInput.ScreenJump, 1.6f)
        .Move("", (0, 0, 0), (0.3f, 0, 1.5f), (0.6f, 0, -2), (1.1f, 0, -2), (1.6f, 0, 0))
        .Scale("", (0, 1), (0.6f, 3.6f), (1.1f, 3.6f), (1.6f, 1));

    /// <param name="seat">Where the frog sits.</param>
    /// <param name="leaps">It leaps over to the lily pad of each right answer.</param>
    public static void FrogGame<TInput>(
        this Stage stage,
        FrogButtonsController game,
        Holder? picture,
        OptionStyle buttons,
        Vector2 seat,
        bool leaps = false
    )
        where TInput : FrogButtonsInput, new()
    {
        stage.Controller(game);
        var shown = stage.SharedSubjects(new() { On = picture, Area = PictureArea });
        // Gaps are filled only when there are exactly two shared subjects; the second gives the
        // word and its gapped pictures, looked up by round index.
        if (shown is [_, var (word, gapped)])
            foreach (var round in stage.Rounds)
                stage.FillsGap(round, word, Lettering.Of(round.Lesson.Passage![stage.Language]), gapped[round.Index]);
        stage.Options(buttons with { Input = () => new TInput() });
        game.poofOverOptions = new Poof(stage.Rounds[0].Options[0].Home with { X = 0 }, size: 3.5f);
        stage.RevealOptions = game.FadeInAllOptions;
        stage.Reunites(round => round.Answer, level: -3.3f, size: 1.6f, step: 1.75f);
        stage.PointsAtOptionsWith(game.EnlargeButton);
        stage.Every(round => round.Question.After).Signal(game.AcceptOptionInput).Wait(0.2);

        var frog = stage
            .Standing(Pictures.Frog, seat, size: 1.5f, order: 45)
            .Touchable()
            .Animated(Motions.Breathe, TowardsTheChild);
        // The first tap on the frog switches off its collider, so the child can set off this jump
        // only once.
        frog.Add(new TInput { interactionObj = InteractionObj.Frog });
        game.FrogAnimator = frog.Require<Animator>();
        foreach (var round in stage.Rounds)
        {
            round.Correct.Before.Sound(game.FrogSound);
            if (leaps)
            {
                round.Solved.Before.Move(frog, round.Right.Home + BackOfPad, LeapTime, hop: 1.6f);
                // frog.Position is read while the script is being built, so it is the seat and not
                // the lily pad, and the frog goes back there after each leap.
                round.Solved.After.Move(frog, frog.Position, LeapTime, hop: 1.6f).Wait(LeapTime);
            }
            else
                round.Correct.Before.Play(frog, Motions.Hop);
        }

        FeedFrog(stage, game, frog, new TInput { interactionObj = InteractionObj.EndGame });
    }

    /// <summary>Round and round, but slowly enough for a finger.</summary>
    private static readonly AnimationClip Buzzing = new AnimationClip("buzzing", 2, ClipEnd.Loop)
        .Move("", (0, -0.4f, 0), (0.5f, 0, 0.3f), (1, 0.4f, 0), (1.5f, 0, -0.3f), (2, -0.4f, 0))
        .Rotate("", (0, -6), (0.25f, 6), (0.5f, -6), (0.75f, 6), (1, -6), (1.25f, 6), (1.5f, -6), (1.75f, 6), (2, -6));

    private static void FeedFrog(Stage stage, FrogButtonsController game, SceneObject frog, FrogButtonsInput input)
    {
        var fly = stage.Prop(Pictures.Fly, FlyPlace, size: 1.6f).Touchable().Animated(Buzzing).Hidden();
        fly.Add(input);
        var (asking, meal) = (
            stage.Encore = stage.Script.Section("a fly comes"),
            stage.Farewell = stage.Script.Section("the frog eats")
        );
        (game.endGameCollider, game.endGameJumpTime) = (fly.Require<Collider>(), meal.Start);

        asking.Before.Show(fly).Sound(Sounds.Bee);
        asking.Speech.Say(new Line("The frog is hungry. Tap the fly!", "La rana tiene hambre. ¡Toca la mosca!"));
        // The timeline stands still here until EndGameJump moves it on to the meal.
        asking.End = game.PauseTimeline;
        // The fly counts as a turn only while it is shown and the timeline is paused, so it can't
        // be played before the request has been spoken.
        stage.Key.Ending.Add(
            new Turn(Move.Tap(fly)) { When = () => fly.Active && game.timeLineControllerInstance.isTimelinePaused }
        );

        // The frog lands one unit below the fly, at (0, 0). The first wait keeps the fly in view
        // until the landing; the last, 1.2 seconds, covers the 0.6 second leap home and a short
        // rest.
        meal.Before.Move(frog, FlyPlace - Vector2.UnitY, LeapTime, hop: 1)
            .Wait(LeapTime)
            .Hide(fly)
            .Sound(Sounds.Munch)
            .Move(frog, frog.Position, LeapTime, hop: 0.5f)
            .Wait(2 * LeapTime);
        meal.Then(stage.Ending);
    }
}
