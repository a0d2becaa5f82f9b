/*
 * Turns the lesson's rounds into a timed script and into the data that the game loop runs on.
 * Build makes the road and the balloons first, because the loop takes its cars and colliders from
 * them, then has Ask lay out each round. Ask decides which balloon carries which letter and passes
 * on the start times of the round's sections, while WriteSuccess and WriteEnding fill in the
 * success and the finale. The signals and End callbacks set along the way are how the script hands
 * control back to the loop.
 */
namespace Tembra.Games.Named.Balloons;

/// <summary>
/// Tazlo and the child drive through the hills, and at every stop pop the balloons that carry one letter.
/// </summary>
public sealed class BalloonScene() : ChallengeScene(952, Setting.Hills.Cleared, new LetterHunt())
{
    private static readonly Line PopThem = new("Tap a balloon to pop it.", "Toca un globo para reventarlo.");
    private static readonly Line FoundAll = new("You found them all!", "¡Las encontraste todas!");
    private static readonly Line DriveOn = new("Let's drive on!", "¡Sigamos el viaje!");
    private static readonly Line FlyHome = new(
        "Now these balloons will fly me home!",
        "¡Ahora estos globos me llevarán a casa!"
    );

    /// <summary>Which balloons carry each round's letter.</summary>
    private static readonly int[][] RightPlaces =
    [
        [4],
        [0, 5],
        [2, 3],
        [1, 3, 5],
        [0, 2, 4],
    ];

    public override Sprite Icon => Holders.Balloon(Hue.Red).With(Rounds[0].Right[0].Picture);

    protected override Line Story =>
        new(
            "Beep beep! Follow my car! There are letter balloons along this road.",
            "¡Bip, bip! ¡Sigue a mi carro! En este camino hay globos con letras."
        );

    protected override void Build(Stage stage)
    {
        // TazloCarController.CarStop compares names with ManagerName, so the root has to bear it
        // for a halt against this object to go unannounced.
        stage.Rig.Root.Name = TazloCarController.ManagerName;
        var (road, bunch, greeting) = (new Road(stage), new Bunch(stage), stage.Script.Section("greeting"));
        var game = stage.Loop(
            new BalloonGameManager
            {
                gameData = stage.Rules,
                hostChar = road.HostCar,
                avatarChar = road.AvatarCar,
                ColliderObject = bunch.Balloons,
                introStartTime = greeting.Start,
                EndGameStartTime = stage.Ending.Start,
            }
        );
        // Asking the road for a stop also lays that round's marks, so Stop must be called just
        // once for a round.
        stage.Rig.Root.Add(
            new BalloonChallengeManager
            {
                ChallangeData = stage.Each(round => Ask(round, game, bunch, road.Stop(round.Number))),
            }
        );

        // Only music plays until the car has driven in.
        stage.Intro.Speech.Clear();
        greeting.Speech.Sound(Sounds.Horn).Wait(0.7).Say(Story + Lesson.Invitation);
        greeting.End = game.IntroFinished;
        WriteEnding(stage, game, road.HostCar);
    }

    private static BalloonChallengeManager.BalloonChallangeData Ask(
        StagedRound round,
        BalloonGameManager game,
        Bunch bunch,
        SceneObject cameraRest
    )
    {
        // RightPlaces has five rows, so a round with an Index above 4 would throw here.
        var (lesson, places) = (round.Lesson, RightPlaces[round.Index]);
        // Wrong letters fill the balloons that the right ones leave: with six balloons and places
        // 0 and 5, four are taken.
        var offered = lesson.Wrong.Take(bunch.Balloons.Length - places.Length).ToList();
        // Places must be listed in ascending order, so that each insertion leaves the earlier ones
        // where they are. Wrong letters a b c d with places 0 and 5 become R a b c d, then R a b c
        // d R; starting with 5 would throw on a list of four.
        Array.ForEach(places, place => offered.Insert(place, lesson.Right[0]));
        var wrong = Move.Tap(bunch.Balloons[offered.IndexOf(lesson.Wrong[0])].Owner);
        // One turn for each right balloon, all with the same example of a wrong tap.
        round.Turns.AddRange(places.Select(place => new Turn(Move.Tap(bunch.Balloons[place].Owner), wrong)));
        round.Prepare(() => bunch.WaitAt(cameraRest.Position));

        // Waiting for RiseTime keeps the section from ending while the slowest balloon is still
        // climbing.
        round.Question.Speech.Clear().Signal(game.QuestionFinished).Sound(Sounds.SlideUp).Wait(Bunch.RiseTime);
        round.Prompt.Speech.Clear().Say(lesson.Question).Say(round.Number == 1 ? PopThem : Line.Empty);
        round.Skip.Speech.Clear().Wait(0.8).Say(lesson.Explanation).Signal(game.ReleaseAnswer).Wait(0.8).Say(DriveOn);
        (round.Question.End, round.Prompt.End) = (game.BalloonPosTaken, game.PromptFinished);
        round.Skip.End = game.SkipFinished;
        // The two callbacks run in the order in which they are added.
        var correction = round.CorrectionByPlace(
            game,
            offered,
            (Action)game.IncorrectAnswerFinished + game.IncorrectFinished
        );
        // balloonData keeps the order of offered, which must match that of bunch.Balloons, since a
        // tapped balloon reports its index there as myID. WriteSuccess is called for its start
        // time, but also writes the success sections.
        return new()
        {
            totalCorrectOptions = places.Length,
            CamPos = cameraRest,
            balloonObject = RoadArt.Balloon(round.Index + 1),
            setUpTime = round.Question.Start,
            opPromTime = round.Prompt.Start,
            coTimeOnTL = round.Correct.Start,
            inCoTimeOnTL = correction.Start,
            oppEndOnTL = WriteSuccess(round, game).Start,
            oppSkipTL = round.Skip.Start,
            ballonCorrectAnimation = Bunch.Pop.Name,
            balloonIncorrectAnimation = Motions.Wobble.Name,
            balloonData =
            [
                .. offered.Select(letter => new BalloonChallengeManager.BalloonData(
                    letter == lesson.Right[0],
                    letter.Picture
                )),
            ],
        };
    }

    /// <summary>Writes what follows the first right balloon, and returns the section that follows the last.</summary>
    private static Section WriteSuccess(StagedRound round, BalloonGameManager game)
    {
        var end = round.Section("end");
        end.Before.Signal(game.Celebrate);
        end.End = game.OppFinished;
        if (round.Lesson.Right.Count == 1)
        {
            // With one right letter the first pop is also the last, so Correct keeps its speech
            // and ends in OppEnd.
            round.Correct.End = game.OppEnd;
            end.Speech.Say(DriveOn);
            return end;
        }
        // With several right letters Correct follows a pop that leaves others to find, so it
        // explains and encourages, and the praise waits for the end section.
        round.Correct.Before.Signal(game.MayGoOn);
        round.Correct.Speech.Clear().Say(round.Lesson.Explanation + Patter.KeepGoing);
        round.Correct.End = (Action)game.CorrectAnswerFinished + game.CorrectFinished;
        end.Speech.Sound(Sounds.Right)
            .Wait(0.4)
            .Say(Patter.Praise(round.Number) + FoundAll)
            .Signal(game.ReleaseAnswer)
            .Signal(game.startCarAfterOpp);
        return end;
    }

    private static void WriteEnding(Stage stage, BalloonGameManager game, SceneObject car)
    {
        const double Flight = 2.6;
        // Parented to the car, so the bunch and the letters on it fly off with it. Bulbs are in
        // pixels with y downwards, hence the flipped sign and the division; Zip stops at the
        // shorter list, so five bulbs show at most five letters.
        var lift = stage.Prop(RoadArt.Bunch, car.Position + new Vector2(-1.1f, 1.1f), parent: car, order: -5).Hidden();
        // They carry the letters that were found.
        foreach (var (round, (x, y)) in stage.Rounds.Zip(RoadArt.Bulbs))
            stage.Prop(
                round.Lesson.Right[0].Picture,
                lift.Position + new Vector2(x, -y) / Screen.PixelsPerUnit,
                size: 0.6f,
                lift,
                order: -4
            );
        stage
            .Ending.Before.Signal(game.StopForGood)
            .Wait(0.6)
            .Show(lift)
            .Play(lift, Motions.PopIn)
            .Signal(game.AvatarWave);
        // The shadow fades because it is a child of the car and would otherwise rise with it. The
        // wait outlasts the flight by 0.2 seconds, so TheEnd comes after the car has finished
        // moving.
        stage
            .Ending.After.Say(FlyHome)
            .Signal(game.EndAvatarStart)
            .Signal(game.CarFlyStart)
            .Fade(car.Part(RoadArt.CarShadow.Name), 0, seconds: 0.8)
            .Sound(Sounds.SlideUp)
            .Signal(() => car.MoveBy(new Vector2(3, 9), Flight), "fly away")
            .Wait(Flight + 0.2)
            .Signal(game.TheEnd);
    }
}
