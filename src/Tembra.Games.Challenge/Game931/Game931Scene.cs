/*
 * Builds a road map per round and hands the maps' parts to the controller as parallel lists, which
 * it indexes by challenge number. One bus and one waiting person serve the whole game, and cues
 * show, move and hide them. The loop wires the rounds alike; ShowFirstTrip then turns the first
 * into a demonstration, while in later ones the child drags a handle and the bus follows.
 * OpenAndCloseAtTheKerb adds the scenes before and after the trips.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Games.Sets.Roads;

namespace Tembra.Games.Challenge.Game931;

/// <summary>The child drives Qaro's bus over each map to fetch a passenger.</summary>
public sealed class Game931Scene() : ChallengeScene(931, Setting.Avenue, new RouteWords(level: 3))
{
    private const double ShownTrip = 3.5;
    private static readonly Vector2 Kerb = new(-2.8f, -3.5f);
    /// <summary>
    /// The order matters: entry n - 1 belongs to challenge n for both the spoken line and the
    /// picture, and the first three appear in the opening speech bubble. With fewer entries than
    /// rounds, the lookup would run out of range.
    /// </summary>
    private static readonly (Actor Who, Line IsWaiting)[] Passengers =
    [
        (Actor.Grandma, new("Grandma is waiting.", "La abuela está esperando.")),
        (Actor.Cook, new("The cook is waiting.", "El cocinero está esperando.")),
        (Actor.Teacher, new("The teacher is waiting.", "La maestra está esperando.")),
        (Actor.Farmer, new("The farmer is waiting.", "El granjero está esperando.")),
        (Actor.Doctor, new("The doctor is waiting.", "La doctora está esperando.")),
    ];

    private static readonly Sprite BusStop = FrameShapes.Signpost(Hue.Blue).With(Pictures.Bus);

    public override Sprite Icon => Pictures.Bus;

    protected override Character Host => Character.Qaro;

    protected override Line Story =>
        new("My friends are waiting for the bus!", "¡Mis amigos están esperando el autobús!");

    protected override Round Adapted(Round round, int challenge) =>
        round with
        {
            Question = Passengers[challenge - 1].IsWaiting + round.Question,
        };

    protected override void Build(Stage stage)
    {
        stage.OwnSubjects();
        stage.NeverFadesOptions();
        stage.Demonstrates = true;
        (stage.Rules.gameType, stage.Rules.timeoutType) = (GameCategory.DragDrop, TimeoutCategory.AutoComplete);
        (stage.Key.ScoreWithMistakes, stage.Key.ScoreWhenIdle) = (100, 100);
        var keyboard = new Game_TMB_24914KeyboardAccessibility();
        stage.Keyboard = keyboard;
        stage.HowToPlay = new Line("Drag the bus along the road.", "Arrastra el autobús por el camino.");

        var maps = stage.Each(round => new RoadMap(
            stage,
            round,
            new Game_TMB_24914InteractionManager(),
            Paints.Cherry
        ));
        var bus = stage.Prop(Cars.BusFromAbove, Vector2.Zero, order: 5).Hidden();
        var person = stage.Prop(Passengers[0].Who.Bust, Vector2.Zero, order: 6).Animated(Motions.Bob).Hidden();
        // The controller moves the poof object to the handle before it sets the trigger, so the
        // effect, cued 0.02 s into the clip, plays where the handle was left.
        var puff = new AnimationClip(Game_TMB_24914ChallengeController.PoofTrigger, 0.1f).Cue(
            0.02f,
            at => Fx.Poof.PlayAt(at.Position)
        );
        var driver = Character.Qaro.Create(new SceneObject("Driver") { Position = Kerb });
        var game = stage.Controller(
            new Game_TMB_24914ChallengeController
            {
                allPaths = [.. maps.Select(map => new AllOppPathListNew(map.Road, map.Checkpoint))],
                InitialRoad = [.. maps.Select(map => map.Trail)],
                roadToFadeIn = [.. maps.Select(map => map.Dashes)],
                startingPosOfDrag = [.. maps.Select(map => map.Start)],
                objectOnPath = bus,
                person = person,
                cover = RoadMap.Cover(stage),
                poof = new SceneObject("Poof", stage.Play).Animated(null, puff).Require<Animator>(),
                QaroMouth = driver.Mouth,
                QaroUiMouth = stage.Cast.Host.Mouth,
                opportunityOne = true,
            }
        );

        OpenAndCloseAtTheKerb(stage, game, driver);
        foreach (var (round, map) in stage.Rounds.Zip(maps))
        {
            var passenger = Cards.Picture(Passengers[round.Index].Who.Bust, Hue.At(round.Number)).Fitted(1.3f, 1.3f);
            // This waits until the round is prepared, since the one person object has to change
            // picture and place between rounds.
            round.Prepare(() => (person.Picture().Sprite, person.Position) = (passenger, map.Checkpoint.Position));
            map.Ring.Active = round.Number > 1;
            stage.Standing(
                BusStop,
                map.Checkpoint.Position + new Vector2(0.3f, 0.7f),
                size: 1.2f,
                round.Group,
                order: 1
            );

            round.Question.Before.Show(bus).Show(person).Signal(game.FadeInFadedPath);
            Steps
                .Together([round.Question.After, round.Prompt.After])
                .Signal(() => game.WiggleObject(map.Landmark), nameof(game.WiggleObject))
                .Wait(0.4);
            // The move is read here because ShowFirstTrip clears the first round's turns after the
            // loop; if they were cleared earlier, Turns[0] would fail for that round.
            var drive = round.Turns[0].Right;
            round.FailedPrompt.Before.Signal(() => game.ShowWayOn(drive), nameof(game.ShowWayOn));
            round
                .FailedPrompt.Speech.Clear()
                .Say(new Line("Stay on the road.", "No te salgas del camino.") + round.Lesson.Reminder);
            // A drag by keyboard is ended first, so that the handle is let go before the bus
            // drives the rest of the way by itself in 0.4 s.
            round
                .Correct.Before.Signal(keyboard.InitDragUpdate)
                .Signal(game.ClearAllPath)
                .Sound(Sounds.Horn)
                .Hide(person);
            round.Correct.After.Signal(game.CorrectAnswerReaction).Hide(bus).Wait(0.5);
        }
        ShowFirstTrip(stage, game);
    }

    private static void ShowFirstTrip(Stage stage, Game_TMB_24914ChallengeController game)
    {
        var (first, bus) = (stage.Rounds[0], game.objectOnPath);
        var hand = stage.Prop(Controls.PointingHand, bus.Position, parent: bus, order: 30).Hidden();
        first.Turns.Clear();
        // Demonstrate only starts the drive and returns, so the wait has to cover it: 3.5 + 0.1 =
        // 3.6 s, after which the hand goes. As a child of the bus, the hand rides along with it.
        first
            .Question.After.Show(hand)
            .Signal(() => game.Demonstrate(ShownTrip), nameof(game.Demonstrate))
            .Sound(Sounds.Motor)
            .Wait(ShownTrip + 0.1)
            .Hide(hand);
        // No drop answers this round, so the question leads straight into the correct cue, where
        // CorrectAnswerReaction records and counts the answer.
        first.Question.Then(first.Correct);
    }

    /// <summary>Qaro stands by the big bus before, and beside the maps and the passengers after.</summary>
    private static void OpenAndCloseAtTheKerb(Stage stage, Game_TMB_24914ChallengeController game, Rig driver)
    {
        // The host stays hidden while the driver at the kerb does the talking; with both shown,
        // Qaro would be on screen twice.
        var host = stage.Cast.Host.Owner.Hidden();
        var lane = stage.Scene.Setting.Place.Lanes[^1].Center.Y;
        var bigBus = stage.Standing(Pictures.Bus, new Vector2(1.6f, lane), size: 5.4f);
        var friends = stage.Prop(
            Holders
                .SpeechBubbleOf(0)
                .With(Groups.Line([.. Passengers.Take(3).Select(passenger => passenger.Who.Bust)])),
            Kerb + new Vector2(0.2f, 5.6f),
            size: 4.4f
        );
        stage.Intro.After.Hide(friends);
        stage.Intro.End = game.IntroFinished;
        stage.Intro.Before.Signal(game.QaroMouthChange).Gesture(driver, Gestures.Wave).Sound(Sounds.Horn).Wait(0.6);
        stage
            .Intro.After.Effect(Fx.Poof, Kerb + Vector2.UnitY * 1.6f, 2)
            .Hide(driver.Owner)
            .Show(host)
            .Signal(game.QaroUiMouthChange)
            .Move(bigBus, new Vector2(-12, lane), 1.2)
            .Sound(Sounds.Engine)
            .Wait(1.2)
            .Hide(bigBus);
        // The signal puts the bus at x = 12 only when the ending plays, but the target of the Move
        // is worked out during building, when the bus still has its opening place. It therefore
        // drives in from x = 12 and stops one unit above where it first stood.
        stage
            .Ending.Before.Signal(() => bigBus.Position = new Vector2(12, lane + 1), "turn the bus round")
            .Show(bigBus)
            .Move(bigBus, bigBus.Position + Vector2.UnitY, 1.2)
            .Sound(Sounds.Horn)
            .Wait(1.2);
        // All whom it has fetched get off.
        var door = new Vector2(1, -0.8f);
        // The figures line up from x = 1.85 * 0 - 3.5 = -3.5 to x = 1.85 * 4 - 3.5 = 3.9. The 0.35
        // s wait is half of the 0.7 s move, so the next passenger appears while the last is still
        // on the way.
        foreach (var (place, passenger) in Passengers.Index())
        {
            var figure = stage.Standing(passenger.Who.Portrait, door, size: 3.5f, order: 14 - place).Hidden();
            stage
                .Ending.Before.Show(figure)
                .Play(figure, Motions.PopIn)
                .Move(figure, new Vector2(1.85f * place - 3.5f, -3.6f), seconds: 0.7, hop: 0.5f)
                .Wait(0.35);
        }
    }
}
