/*
 * Builds a game of finding colours, with a piñata that fills up and bursts. In each round the
 * options dim and brighten at the prompt, and a solved round sends a sweet from the answer into
 * the piñata. After the rounds the child is invited to tap it, which leads to the separate section
 * "burst": piñata and rope vanish, the sweets of all rounds fly out, and the stage's ending
 * follows.
 */
namespace Tembra.Games.Challenge.Game009;

/// <summary>
/// At a party in the park, each colour that the child finds puts a sweet in the piñata, which a last tap bursts.
/// </summary>
public sealed class Game009Scene() : ChallengeScene(9, Setting.Park.Without("balloon"), new ColorNames(level: 1))
{
    private const float Dimmed = 0.5f;
    /// <summary>
    /// Used both for a sweet's flight and for the wait after it, because a move does not hold up
    /// the steps that follow. Change the two together.
    /// </summary>
    private const double FlightTime = 0.7;

    /// <summary>
    /// The middle of the piñata, where sweets go in and come out. Hung at 3.1 by a point 0.98 up
    /// its height of 3.8, it has its middle near 3.1 - 0.48 * 3.8 = 1.28.
    /// </summary>
    private static readonly Vector2 Hanging = new(0, 1.3f);

    /// <summary>The middle of the rope. The piñata grows down from it.</summary>
    private static readonly Vector2 Rope = new(0, 3.1f);

    public override Sprite Icon => Fairground.Pinata;

    protected override Line Story =>
        new("It's a party! Let's fill the piñata!", "¡Hay fiesta! ¡Vamos a llenar la piñata!");

    protected override void Build(Stage stage)
    {
        stage.Controller(new ChallengeController());
        stage.Options(
            new()
            {
                OnHue = _ => FrameProps.Present(Hue.White),
                Size = new(2.6f),
                Layout = Layout.Ground(y: -3.7f),
            }
        );
        stage.Reunites(round => round.Answer, level: -2.8f);
        // The helper finds the controller through its own owner, so it has to be added to the same
        // object.
        var fades = stage.Rig.Root.Add(new FadeObjectBySignalHelper());
        var rope = stage.Prop(Layout.WashingLine().Furniture!(stage.Scene.Setting), Rope, order: -8);
        var pinata = stage
            .Prop(Fairground.Pinata.WithPivot(0.5f, 0.98f), Rope, size: 3.8f, order: 20)
            .Touchable()
            .Animated(Motions.Sway);
        var burst = stage.Script.Section("burst");
        var end = pinata.Add(new Game_009_EndGameManager { endGameSeqTime = burst.Start });
        // Keeps the piñata from taking taps while the rounds are played.
        pinata.Require<Collider>().Enabled = false;
        stage.Grows(pinata, Sounds.SlideUp, from: 0.7f);
        stage.InvitesAfterwards(new Line("Now tap the piñata!", "¡Ahora toca la piñata!")).End = end.EndGameStarted;
        // The extra turn, the tap on the piñata, applies only while the end manager is open.
        stage.Key.Ending.Add(new Turn(Move.Tap(pinata)) { When = () => end.IsOpen });
        burst
            .Before.Sound(Sounds.Thud)
            .Play(pinata, Motions.Wobble)
            .Wait(0.5)
            .Effect(Fx.Confetti, Hanging, 2)
            .Sound(Sounds.Pop)
            .Signal(() => fades.FadeOutSpecificSpriteCompletely(pinata))
            .Signal(() => fades.FadeOutSpecificSpriteCompletely(rope));
        foreach (var round in stage.Rounds)
        {
            // Waits unseen at the right answer. Its order of 19 puts it just behind the piñata's
            // 20, so it slips in from behind.
            var sweet = stage
                .Prop(
                    round.Index % 2 == 0 ? Pictures.Candy : Pictures.Lollipop,
                    round.Right.Home,
                    size: 1.2f,
                    order: 19
                )
                .Unseen();
            round
                .Prompt.Before.Signal(() => fades.FadeOutAllSpritesInOpportunity(Dimmed))
                .Wait(0.5)
                .Signal(fades.FadeInAllSpritesInOpportunity);
            round
                .Solved.Story.Signal(() => fades.FadeInSpecificSprite(sweet))
                .Move(sweet, Hanging, FlightTime, hop: 1)
                .Wait(FlightTime)
                .Signal(() => fades.FadeOutSpecificSpriteCompletely(sweet))
                .Play(pinata, Motions.Squash)
                .Sound(Sounds.Drop);
            // Setting the position again makes every sweet start from the piñata, even one whose
            // round was not solved and which never flew there.
            burst
                .Speech.Signal(() => sweet.Position = Hanging, "back in the piñata")
                .Signal(() => fades.FadeInSpecificSprite(sweet))
                .Move(sweet, new Vector2(stage.InRow(round, step: 1.9f), -3.5f), FlightTime, hop: 2);
        }
        // Lets the sweets land before the ending begins.
        burst.After.Wait(FlightTime);
        burst.Then(stage.Ending);
    }
}
