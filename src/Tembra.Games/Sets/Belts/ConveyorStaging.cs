/*
 * Stages rounds on a conveyor belt and joins the two timelines that play them. Rides puts signals
 * on the belt's own timeline, makes one item for each seat and has WriteRound fill these items
 * anew for each round. WriteRound seats the choices, gives each right one a hidden place and sets
 * how each section ends: most hand control back to the belt through RunOn, while the one for a
 * missed answer ends the challenge. OpenBox is a separate helper that draws a box around a find.
 */
using Tembra.Art.Sketching;

namespace Tembra.Games.Sets.Belts;

/// <summary>Puts each round's answers on a conveyor belt, and writes what stops and starts it.</summary>
public static class ConveyorStaging
{
    private const float Size = 1.6f;
    private const double LastStretch = 8;

    private static readonly Ink Cardboard = 0xD9A566;

    // A find is drawn between the two. They stand on their pivots.
    private static readonly Sprite InsideOfBox = Drawn.Sprite(
        "inside of an open box",
        s =>
        {
            s.Bold(Forms.Polygon(-58, -28, -82, -48, -70, -58, -46, -40).Rounded(2).Paired, Cardboard.Light(0.2f), 2);
            s.Bold(Forms.Polygon(-48, -44, 48, -44, 58, -20, -58, -20).Rounded(2), Cardboard.Dark(0.7f), 0);
        }
    );
    private static readonly Sprite FrontOfBox = Drawn.Sprite(
        "front of an open box",
        s =>
        {
            s.Bold(Forms.Box(-60, -28, 120, 28, 3), Cardboard, 4);
            s.Flat(Forms.Box(-12, -26, 24, 24), Cardboard.Light(0.35f));
        }
    );

    /// <summary>An open box on a table, for a find whose middle is to be at a point.</summary>
    public static void OpenBox(this Stage stage, Vector2 place)
    {
        // The box stands 0.9 below the find's middle. Its back has order -3 and its front order 1,
        // so the find must be drawn between these.
        var foot = place - Vector2.UnitY * 0.9f;
        stage.Prop(InsideOfBox, foot, order: -3);
        stage.Prop(FrontOfBox, foot, order: 1);
    }

    /// <param name="places">Where a round's right answers are put, in order.</param>
    public static void Rides(this Stage stage, Conveyor belt, ConveyorController game, params Vector2[] places)
    {
        // These times are on the belt's timeline and so count riding time alone: each halt for an
        // answer or prompt puts them off. Idle prompts end at 42 seconds and the ride at 50.
        belt.Timeline.Add(new SignalTrack())
            .Add(Conveyor.RideTime - LastStretch, game.varrOn)
            .Add(Conveyor.RideTime, game.CheckAnsAfterAllOptMove);
        stage.HowToPlay = new("Tap them as they go by.", "Toca tus respuestas cuando pasen.");
        var items = Array.ConvertAll(belt.Seats, seat => Item(stage, seat));
        foreach (var round in stage.Rounds)
            WriteRound(stage, round, game, items, places);
        // Turns the gears and shakes the belt without playing its timeline, so the carriers stay
        // where they are during the intro.
        stage.Intro.Before.Signal(game.PlayCoveyorBelt).Signal(game.UnMuteAnimator).Sound(Sounds.Motor);
        stage.Intro.After.Signal(game.StopCoveyorBelt).Signal(game.MuteAnimator);
    }

    /// <summary>The last seat is about to leave when the question is asked, so a wrong answer has it.</summary>
    private static IEnumerable<Choice> Seated(StagedRound round)
    {
        var choices = round.Mixed(Conveyor.Carriers);
        // Turns the order round until a wrong choice is last, keeping the sequence otherwise:
        // wrong, right, wrong, right becomes right, wrong, right, wrong. Seat 3 starts at 4.275
        // and reaches the tunnel mouth at 4.8 after 0.75 seconds. With no wrong choice the index
        // is -1 and the order stays.
        var last = choices.FindLastIndex(choice => !round.Lesson.Right.Contains(choice));
        return choices.Skip(last + 1).Concat(choices.Take(last + 1));
    }

    private static SceneObject Item(Stage stage, SceneObject seat)
    {
        var item = stage
            .Prop(Pictures.Box, seat.Position + ConveyorController.SeatOnBelt, Size, seat)
            .Unseen()
            .AsOption();
        stage.Prop(Pictures.Box, item.Position, parent: item, order: 1).AsHighlight();
        stage
            .Prop(Cards.Blank(Hue.White), item.Position, size: 1.85f, item, order: -1)
            .Named(ConveyorController.Tray)
            .Unseen();
        // The box pictures are placeholders until a round gives the option its sprite, and the
        // controller's SetUpOption makes the item active.
        return item.Hidden();
    }

    private static void WriteRound(
        Stage stage,
        StagedRound round,
        ConveyorController game,
        SceneObject[] items,
        Vector2[] places
    )
    {
        // The first section plays after a right answer when more are to be found, the second when
        // the ride ends too soon. The controller jumps to the times stored below.
        var (more, missed) = (round.Section("one found"), round.Skip);
        (round.Data.challangeData.challengeSpecialAnimTime, round.Data.challangeData.challangeAutoCompleteTime) = (
            round.Correct.Start,
            missed.Start
        );
        more.Speech.Say(Patter.KeepGoing);
        foreach (var (item, choice) in items.Zip(Seated(round)))
        {
            var option = round.Offer(item, choice, round.Lesson.Right.Contains(choice));
            (option.Data.optionSprite, option.Data.overrideFadingSprites) = (
                choice.Picture.Fitted(0.85f * Size, 0.85f * Size),
                [item, item.Part(ConveyorController.Tray)]
            );
            if (!option.IsRight)
            {
                // The belt was halted at the tap, so it has to be started again once the feedback
                // is over.
                option.Feedback.End = () => RunOn(game.IncorrectAnswerFinished);
                continue;
            }
            // The option just offered is already in the count, so the first right one takes
            // places[0] and the second places[1]. There must be at least as many places as right
            // answers.
            var place = stage
                .Prop(
                    option.Data.optionSprite,
                    places[round.Options.Count(other => other.IsRight) - 1],
                    parent: round.Group
                )
                .Hidden();
            (option.Record.targetObjData, option.Data.shouldStayVisible, option.Data.interactionTimeOnTimeline) = (
                [new() { targetObject = place }],
                false,
                more.Start
            );
            // Added once for each right option, so the answers appear one after another, 0.4
            // seconds apart.
            missed.Before.Hide(item).Show(place).Sound(Sounds.Pop).Wait(0.4);
            round.Correct.After.Play(place, Motions.Hop);
        }
        more.End = round.Prompt.End = () => RunOn(game.PromptFinished);
        missed.Speech.Clear().Say(Patter.Together + round.Lesson.Explanation);
        // No RunOn here: the ride is over, and the belt must stay halted until it is rewound.
        missed.End = game.CorrectAnswerFinished;
        round.Question.After.Signal(game.UnMuteAnimator);
        // The wait is as long as the cover takes to fade in, so the belt shakes until it is
        // covered.
        round.Solved.After.Signal(() => game.FadeInGivenMaterial(game.fadeMat)).Wait(1).Signal(game.MuteAnimator);
        // Needs at least one wrong option in the round, as First throws when it finds none.
        var wrong = Move.Tap(round.Options.First(option => !option.IsRight).Object);
        // Each turn waits until the game takes an answer and both the right item and the wrong one
        // are out of the tunnels, so that either can be tapped.
        round.Turns.AddRange(
            round
                .Options.Where(option => option.IsRight)
                .Select(option => new Turn(Move.Tap(option.Object), wrong)
                {
                    When = () =>
                        stage.Game is IGameCourse { AwaitsAnswer: true }
                        && Conveyor.Shows(option.Object)
                        && Conveyor.Shows(wrong.Thing),
                })
        );

        void RunOn(Action finish)
        {
            // The controller finishes its own part first; then the main timeline is paused and the
            // belt runs.
            finish();
            game.ObjMoveFinished();
        }
    }
}
