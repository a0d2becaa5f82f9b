/*
 * Builds two crossings of cars on a lengthened avenue and ties them to a CarGameManager and a
 * CarChallengeController. Data goes one way as times: the starts of the script's sections fill the
 * fields of both. Control comes back as methods: the game's own become the ends of those sections,
 * or signals within them. Rounds with an index below QuestionsAtFirstLight are asked at the first
 * crossing, the others at the second, and the journey section lies between the two. The crossings
 * must exist before the game, and the game before Ask and WriteJourney.
 */
using static Tembra.Games.Named.CarRace.CarChallengeController;
using static Tembra.Games.Named.CarRace.CarGameManager;

namespace Tembra.Games.Named.CarRace;

/// <summary>
/// Racing cars wait at two red lights of Tazlo's city, and the child spots the ones that he describes.
/// </summary>
public sealed class CarScene() : ChallengeScene(962, Setting.Avenue, new CarSpotting())
{
    private const float FirstLight = -3;
    /// <summary>
    /// The mirror image of the first light: 3 to the right of its stretch's middle, where the first
    /// is 3 to the left. The cars at both queue towards the middle, since the first row faces left
    /// and the second faces right.
    /// </summary>
    private const float SecondLight = SecondStretch + 3;
    private const float FigureSize = 0.62f;
    private const float Lean = 4;

    /// <summary>Above the edge of the road, so far back that no driver's helmet hides it.</summary>
    private const float Deck = 0.45f;

    private const double ClearingTime = 0.7;
    /// <summary>
    /// The tween in Skate takes all of it, while the speech section waits only half of it after the
    /// spoken line.
    /// </summary>
    private const double SkatingTime = 6;

    /// <summary>A little less than a screen, so that no seam shows.</summary>
    private const float StretchWidth = 15.97f;

    private static readonly Line Yes = new("Yes!", "¡Sí!");
    private static readonly Line TapTheCar = new("Tap that car.", "Toca ese carro.");
    private static readonly Line Go = new("Green means go!", "¡Verde quiere decir avanzar!");
    private static readonly Line ComeAlong = new(
        "Come with me to the next light.",
        "Ven conmigo al siguiente semáforo."
    );
    private static readonly Line MoreCars = new("Here come some more cars!", "¡Ahí vienen más carros!");

    public override Sprite Icon => Pictures.RaceCar;

    protected override Line Story =>
        new("Here come the race cars! Red means stop.", "¡Ahí vienen los carros de carreras! Rojo quiere decir parar.");

    protected override void Build(Stage stage)
    {
        ExtendRoad(stage);
        var first = new Crossing(stage, CarSpotting.FirstRow, FirstLight, leftToRight: false);
        var second = new Crossing(stage, CarSpotting.SecondRow, SecondLight, leftToRight: true);
        // Made empty here because the game needs its start as posChangeTime. WriteJourney fills it
        // once there is a game whose methods it can signal.
        var journey = stage.Script.Section("on to the second light");
        var game = stage.Loop(
            new CarGameManager
            {
                gameData = stage.Rules,
                BreakAudio = Sounds.Screech,
                carSequence1 = first.Cars,
                carSequence2 = second.Cars,
                posChangeTime = journey.Start,
                endGameTime = stage.Ending.Start,
                moreCarsClip = stage.Clip(MoreCars),
                correctClip = Sounds.Right,
                afterCorrectClip = Sounds.Horn,
                wrongClip = Sounds.Wrong,
                myCamera = Camera.Main.Owner,
                redSignal1 = first.Red,
                GreenSignal1 = first.Green,
                redSignal2 = second.Red,
                GreenSignal2 = second.Green,
                hostObject = stage.Cast.Host.Owner,
                opp12 = first.Row,
                opp35 = second.Row,
            }
        );
        stage.Rig.Root.Add(
            new CarChallengeController
            {
                ChallangeData = stage.Each(round =>
                    Ask(stage, round, game, round.Index < QuestionsAtFirstLight ? first : second)
                ),
            }
        );
        WriteJourney(stage, journey, game);

        stage.OwnSubjects();
        stage.HowToPlay = TapTheCar;
        // The cars are on their way by then.
        stage.Intro.Before.Wait(1.5);
        stage.Intro.End = game.IntroFinish;
        stage.Ending.Before.Say(Go);
        stage.Ending.End = game.EndGameFinish;
    }

    /// <summary>Every other stretch is mirrored, so that their edges match.</summary>
    private static void ExtendRoad(Stage stage)
    {
        // The setting itself is stretch 0. Stretch 1 stands at x 15.97 with its x scale at -1, and
        // stretch 2 at 31.94 unmirrored, so that like edges meet at both seams.
        foreach (var stretch in (int[])[1, 2])
        {
            var view = stage.Scene.Setting.Build();
            (view.Position, view.Scale) = (new(stretch * StretchWidth, 0), new(stretch == 1 ? -1 : 1, 1));
        }
    }

    private static CarChallengeData Ask(Stage stage, StagedRound round, CarGameManager game, Crossing crossing)
    {
        var choices = round.Lesson.Right.Concat(round.Lesson.Wrong);
        // Puts the lesson's choices into the order of the crossing's cars, so that a place in this
        // list is also the index in Cars and the myID that a tapped car reports. Single throws if
        // a racer of the crossing is missing from the lesson or occurs in it twice, so lesson and
        // row must hold the same racers.
        List<Choice> offered =
        [
            .. crossing.Racers.Select(racer => choices.Single(choice => racer.Equals(choice.Value))),
        ];
        // Goes from a choice to its car by the shared place, and taps the body, since that is the
        // object that carries the collider and the CarInteraction.
        Move Tap(Choice choice) => Move.Tap(crossing.Cars[offered.IndexOf(choice)].spriteObj.Owner);
        round.Turns.Add(new Turn(Tap(round.Lesson.Right[0]), Tap(round.Lesson.Wrong[0])));

        // Leaves the praise for the last answer time to end.
        round.Question.Before.Wait(0.7);
        round.Question.End = game.QuestionFinish;
        (round.Prompt.End, round.Skip.End) = (game.PromptFinish, game.SkipFinish);
        // The times are starts of this round's sections, so those sections must belong to the same
        // round as the car. MyCarData takes the right car's place counted from 0, as myID is.
        return new()
        {
            setUpTime = round.Question.Start,
            inCoTimeOnTL = round.CorrectionByPlace(game, offered, game.IncorrectFinish).Start,
            opPromTime = round.Prompt.Start,
            skipTime = round.Skip.Start,
            MyCarData = new(offered.IndexOf(round.Lesson.Right[0])),
            praiseClip = stage.Clip(Yes + round.Lesson.Explanation),
        };
    }

    /// <summary>Host and avatar skate along the pavement, keeping up with the camera.</summary>
    private static void WriteJourney(Stage stage, Section journey, CarGameManager game)
    {
        stage.Cast.Host.Wear(Joint.RightArm, CarArt.Flag, order: 0);
        var host = OnSkateboard(stage, stage.Cast.Host.Owner, x: -5.4f);
        var child = OnSkateboard(stage, stage.Cast.AvatarFront, x: 5.6f);

        // The cars of the first light get ClearingTime to drive off before SwitchOpp is signalled,
        // and only then do the skaters set out.
        journey.Before.Say(Go).Wait(ClearingTime).Signal(game.SwitchOpp);
        journey.Before.Signal(() => host.RotateTo(Lean, seconds: 0.5));
        // The child starts at 5.6, right of the first middle, and ends 5.6 left of the second,
        // because the second crossing is mirrored.
        journey.Before.Signal(() => Skate(host, SecondHostPlace)).Signal(() => Skate(child, SecondStretch - 5.6f));
        journey.Speech.Say(ComeAlong).Wait(SkatingTime / 2);
        // The host's tweens are stopped before TazloPos, or one that is still running could go on
        // moving the host afterwards.
        journey.After.Signal(() => host.StopTweens()).Signal(game.TazloPos);
        journey.End = game.PosTakenFinished;

        static void Skate(SceneObject board, float x) =>
            board.MoveTo(board.Position with { X = x }, SkatingTime).Ease(Ease.OutQuad);
    }

    private static SceneObject OnSkateboard(Stage stage, SceneObject figure, float x)
    {
        var board = stage.Prop(CarArt.Skateboard, new Vector2(x, Crossing.Pavement + Deck), order: 5);
        (figure.Parent, figure.LocalPosition) = (board, Vector2.Zero);
        figure.Child("shadow")?.Hidden();
        // The figure hangs on the board, so this shrinks both, and moving or tilting the board
        // carries the figure along.
        board.Scale = new Vector2(FigureSize);
        return board;
    }
}
