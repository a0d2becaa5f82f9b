using Tembra.Games.Guided.Sentences;

namespace Tembra.Games.Guided.Game234;

/// <summary>At the market, goods ride past on a conveyor belt, and the child picks the two of one kind for the table.</summary>
public sealed class Game234Scene() : GuidedScene(234, Setting.Market, new FindBothOfAKind(level: 1))
{
    private const float Size = 1.6f;
    private const double LastStretch = 8;

    private static readonly Vector2[] Places = [new(-1.2f, -2), new(1.2f, -2)];

    protected override Line Story => new("The new goods are rolling in!", "¡Ya está llegando la mercancía!");

    protected override void Build(Stage stage)
    {
        var belt = new Conveyor(stage, itemHeight: 0.95f);
        stage.Prop(Props.Table(460, 100).WithPivot(0.5f, 0.93f), new Vector2(0, -2.65f), order: -4);
        var game = stage.Controller(
            new Override_GP_Game_234_ChallengeController
            {
                OppTimeline = belt.Timeline,
                OppTimelineInitialJump = Conveyor.StartTime,
                SpriteHighlight = stage.Each(round => Props.Frame(160, 160, Hue.At(round.Index))),
                Host = stage.Cast.Host.Owner,
                coveyorBeltGearHandler = belt.Gears,
                conveyrBelt = belt.Belt,
                fadeMat = belt.Cover,
            }
        );
        belt.Timeline.Add(new SignalTrack())
            .Add(Conveyor.RideTime - LastStretch, game.varrOn)
            .Add(Conveyor.RideTime, game.CheckAnsAfterAllOptMove);
        stage.HowToPlay = new("Tap them as they go by.", "Tócalos cuando pasen.");
        stage.ForgiveMistakes();
        var items = Array.ConvertAll(belt.Seats, seat => Item(stage, seat));
        foreach (var round in stage.Rounds)
            WriteRound(stage, round, game, items);
        stage.Intro.Before.Signal(game.PlayCoveyorBelt).Signal(game.UnMuteAnimator).Sound(Sounds.Motor);
        stage.Intro.After.Signal(game.StopCoveyorBelt).Signal(game.MuteAnimator);
    }

    /// <summary>Its children are its highlight and the tray that it rides on.</summary>
    private static SceneObject Item(Stage stage, SceneObject seat)
    {
        var item = stage
            .Prop(Pictures.Box, seat.Position + Override_GP_Game_234_ChallengeController.SeatOnBelt, Size, seat)
            .Unseen()
            .AsOption();
        stage.Prop(Pictures.Box, item.Position, parent: item, order: 1).Hidden();
        stage.Prop(Cards.Blank(Hue.White), item.Position, size: 1.85f, item, order: -1).Unseen();
        return item.Hidden();
    }

    private static void WriteRound(
        Stage stage,
        StagedRound round,
        Override_GP_Game_234_ChallengeController game,
        SceneObject[] items
    )
    {
        var (more, missed) = (
            round.Section("one found"),
            round.Section("ride over", controller => controller.CorrectAnswerFinished)
        );
        (round.Data.challangeData.challengeSpecialAnimTime, round.Data.challangeData.challangeAutoCompleteTime) = (
            round.Correct.Start,
            missed.Start
        );
        more.Speech.Say(Patter.KeepGoing);
        foreach (var (item, choice) in items.Zip(round.Mixed(Conveyor.Carriers)))
        {
            var option = round.Offer(item, choice, round.Lesson.Right.Contains(choice));
            (option.Data.optionSprite, option.Data.overrideFadingSprites) = (
                choice.Picture.Fitted(0.85f * Size, 0.85f * Size),
                [item, item.Children[1]]
            );
            if (!option.IsRight)
            {
                option.Feedback.End = () => RunOn(game.IncorrectAnswerFinished);
                continue;
            }
            var place = stage
                .Prop(
                    option.Data.optionSprite,
                    Places[round.Options.Count(other => other.IsRight) - 1],
                    parent: round.Group
                )
                .Hidden();
            (option.Record.targetObjData, option.Data.shouldStayVisible, option.Data.interactionTimeOnTimeline) = (
                [new() { targetObject = place }],
                false,
                more.Start
            );
            missed.Before.Hide(item).Show(place).Sound(Sounds.Pop).Wait(0.4);
            round.Correct.After.Play(place, Motions.Hop);
        }
        (more.End, round.Prompt.End) = (() => RunOn(game.WaitForAnswer), () => RunOn(game.PromptFinished));
        missed.Speech.Say(Patter.Together + round.Lesson.Explanation);
        round.Question.After.Signal(game.UnMuteAnimator);
        Steps
            .Together([round.Correct.After, missed.After])
            .Signal(() => game.FadeInGivenMaterial(game.fadeMat))
            .Wait(1)
            .Signal(game.MuteAnimator);
        var wrong = Move.Tap(round.Options.First(option => !option.IsRight).Object);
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
            finish();
            game.ObjMoveFinished();
        }
    }
}
