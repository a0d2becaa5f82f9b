/*
 * Drives a convoy of cars with number clouds onto the avenue, where signposts offer the missing
 * number. Cars, tyres and clouds share one parent, so a single move carries them all. Before each
 * round the convoy is put off stage with its clouds invisible; it then drives in, the controller
 * shows the clouds and signs, and a right answer sends the sign's number into the empty cloud.
 * Afterwards the convoy drives off, except in the last round.
 */
namespace Tembra.Games.Challenge.Game481;

/// <summary>
/// On the avenue, three cars puff out numbers in order, and the child finds the sign with the one that is missing.
/// </summary>
public sealed class Game481Scene() : ChallengeScene(481, Setting.Avenue, new MissingNumber(level: 3))
{
    private const float CloudSize = 2.9f;
    private const float OffStage = 14;
    private const double DriveTime = 1.2;
    private static readonly float Road = Setting.Avenue.Place.Lanes[1].Center.Y;
    /// <summary>
    /// Stays below Road in the text, because static fields are set in that order and this one reads
    /// it.
    /// </summary>
    private static readonly float CloudLevel = Road + 2.75f;
    private static readonly float[] Columns = [-3.3f, 0, 3.3f];

    private static readonly Sprite Tyre = Wagons.LooseWheel(25);

    public override Sprite Icon => Pictures.Car;

    protected override Line Story =>
        new("These cars puff out number clouds!", "¡Estos carros echan nubes con números!");

    protected override void Build(Stage stage)
    {
        stage.OwnSubjects();
        stage.Options(
            new()
            {
                OnHue = FrameShapes.Signpost,
                Size = new(2, 2.4f),
                Layout = Layout.Ground(-4),
                Children = [],
            }
        );
        stage.Reunites(round => round.Answer, level: -4, size: 1.9f);
        var convoy = new SceneObject("Convoy", stage.Play);
        convoy.Add(new PlaySfxAudio { Level = 0.4f });
        // The cars are made red, and the controller gives them their round's pictures as the
        // options are revealed. Each car has two tyres, at 0.8 to either side: the first car's are
        // at -4.1 and -2.5.
        var game = stage.Controller(
            new Game_481_ChallangeController
            {
                targetSprites = stage.Each(round => Cloud(round.Lesson.Right[0].Picture)),
                oppObjects = stage.Each(round => new Game_481_ChallangeController.OppSpecificOptions(
                    [.. round.Lesson.Shown.Select(Cloud)],
                    [.. Columns.Select((_, car) => Cars.PuffingCar(Hue.At(round.Number + 2 * car)))]
                )),
                cars = [.. Columns.Select(x => stage.Prop(Cars.PuffingCar(Hue.Red), new(x, Road), parent: convoy))],
                tyres =
                [
                    .. from x in Columns
                    from axle in (float[])[-0.8f, 0.8f]
                    select stage.Prop(Tyre, new(x + axle, Road), parent: convoy, order: 1),
                ],
                oppClouds = [.. Columns.Select(x => stage.Prop(Holders.Cloud, new(x, CloudLevel), parent: convoy))],
                CarIdleAudioSource = convoy.Add(
                    new AudioSource
                    {
                        Clip = Sounds.IdlingMotor,
                        Loop = true,
                        PlayOnEnable = true,
                    }
                ),
            }
        );
        foreach (var option in stage.Rounds[0].Options)
        {
            option.Object.Add(new TransformAnimation { speed = 8 });
            // Registers the trigger that SettleOptions sets on the option's parent, with no clip
            // of its own.
            option.Object.Parent!.Require<Animator>().States.OnTrigger(Game_481_ChallangeController.RestTrigger, null);
        }
        foreach (var round in stage.Rounds)
        {
            // The place of the gap picks the cloud. For 4, gap, 6 the index is 1, the middle
            // cloud. The gap must be among the shown pictures, as -1 would be out of range.
            var gap = round.Lesson.Shown.Select(picture => picture.Name).ToList().IndexOf(Choices.Gap.Name);
            // FlyIntoRow reads its target from here.
            round.Right.Record.targetObjData = [new() { targetObject = game.oppClouds[gap] }];
            round.Prepare(() =>
            {
                // Starts to the left of the stage, so the drive to 0 brings the convoy in.
                convoy.Position = new Vector2(-OffStage, 0);
                game.FadeEach(game.oppClouds, 0, seconds: 0);
            });
            // The clouds appear only after Drive's own wait, when the cars stand still.
            Drive(round.Question.Before, to: 0).Sound(Sounds.Poof).Signal(game.FadeInOppSprites);
            round.Correct.Before.Wait(0.4).Signal(game.MoveCloud);
            // The last ones stay for the farewell.
            Drive(round.Solved.After.Sound(Sounds.Horn), to: round == stage.Rounds[^1] ? 0 : OffStage);
        }

        // Spins the tyres while the convoy moves, and waits as long as the move takes. The steps
        // are returned, so that what is chained on begins after the arrival.
        Steps Drive(Steps steps, float to)
        {
            Array.ForEach(game.tyres, tyre => steps.Play(tyre, Motions.Spin));
            return steps.Sound(Sounds.Engine).Move(convoy, new Vector2(to, 0), DriveTime).Wait(DriveTime);
        }
    }

    private static Sprite Cloud(Sprite number) => Holders.Cloud.With(number).Fitted(CloudSize, CloudSize);
}
