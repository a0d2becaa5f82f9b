namespace Tembra.Games.Guided.Game353;

/// <summary>In the moon workshop, the child taps letter planets to hear their sounds, and then finds each by its sound.</summary>
public sealed class Game353Scene() : GuidedScene(353, Setting.LunarWorkshop, new LetterSounds(level: 3))
{
    private const int PlanetsAtOnce = 3;
    private static readonly Line TapEach = new(
        "Tap each letter to hear its sound.",
        "Toca cada letra para oír su sonido."
    );

    public override Sprite Icon => Pictures.Planet;
    protected override Line Story =>
        new("Each of these planets has a sound!", "¡Cada uno de estos planetas tiene un sonido!");

    protected override void Build(Stage stage)
    {
        var batches = stage
            .Rounds.Chunk(PlanetsAtOnce)
            .Select(rounds =>
                (
                    Planets: Planets(stage, rounds),
                    Opening: stage.Script.Section("meet the letters"),
                    Prompt: stage.Script.Section("letters prompt")
                )
            )
            .ToArray();
        var closing = stage.Script.Section("letters met");
        var game = stage.Controller(
            new GP_Game_353ChallengeController
            {
                intros =
                [
                    .. batches.Select(batch => new Intro(
                        batch.Opening.Start,
                        batch.Prompt.Start,
                        [.. batch.Planets.Select(planet => planet.Picture())]
                    )),
                ],
                introFinishedTime = closing.Start,
            }
        );
        stage.Options(
            new()
            {
                Count = 2,
                OnHue = Holders.Planet,
                Size = new(4.2f, 3.4f),
                Layout = Layout.At(new(-2.6f, -1.6f), new(2.6f, -1.6f)),
                Motion = Motions.Bob,
                Input = () => new GP_Game_353InteractionManager(),
            }
        );
        stage.Intro.After.Signal(game.SwitchToSecondMouthResolver);
        stage.Intro.End = () => game.JumpToSpecificTime(batches[0].Opening.Start);
        foreach (var (planets, opening, prompt) in batches)
        {
            foreach (var planet in planets)
            {
                opening.Before.Show(planet).Play(planet, Motions.PopIn).Sound(Sounds.Pop).Wait(0.3);
                stage.Key.Intro.Add(
                    new Turn(Move.Tap(planet)) { When = () => planet.Active && game.canStartWaitForAnswer }
                );
            }

            Steps.Together([opening.Speech, prompt.Speech]).Say(TapEach);
            opening.End = prompt.End = game.DemoIntroFinished;
        }

        batches[0]
            .Opening.After.Signal(
                () => GameController.CallOnInactivityStartDelegate(true),
                "miss a child who has left"
            );
        closing.Speech.Say(Patter.Praise(1));
        closing.End = game.IntroFinished;
        stage.Ending.Before.Signal(game.SwitchToFirstMouthResolver);
        stage.PointsLeftAndRightWith(game.WiggleLeftOption, game.WiggleRightOption);
        stage.Earns(
            round =>
                stage
                    .Prop(
                        Look(round),
                        new Vector2((round.Index - 2) * 1.3f, 2.4f + round.Index % 2 * 0.8f),
                        size: 1.5f,
                        order: -5
                    )
                    .Animated(Motions.Bob),
            Sounds.Beep
        );
    }

    private static Sprite Look(StagedRound round) =>
        Holders.Planet(Hue.At(round.Index)).With(round.Lesson.Right[0].Picture);

    private static SceneObject[] Planets(Stage stage, StagedRound[] rounds) =>
        [
            .. rounds.Zip(
                Layout.Row(y: -0.8f).Places(rounds.Length, 0),
                (round, at) =>
                    stage
                        .Prop(Look(round), at, size: 3.1f)
                        .Hidden()
                        .Animated(Motions.Bob)
                        .AsOption(
                            new GP_Game_353InteractionManager
                            {
                                letterClip = stage.Clip(ShortWords.SoundedOut($"{round.Lesson.Right[0].Value}")),
                            }
                        )
            ),
        ];
}
