/*
 * Sets up the tower game and writes its timeline. Build makes the tower first and then the
 * controller, because later steps are handed one or both of them. The button holds the start times
 * of two sections: the first powers the lights and ends the intro, the second opens with LookUp's
 * trip to the roof. LookUp only queues steps in that section; the camera moves when the timeline
 * reaches them.
 */
using Tembra.Games.Sets.DotCards;
using Tembra.Games.Sets.Storeys;

namespace Tembra.Games.Challenge.Game557;

/// <summary>
/// In the city, the child matches numerals with dots to light a tower, and then looks up at fireworks over its roof.
/// </summary>
public sealed class Game557Scene() : ChallengeScene(557, Setting.City, new MatchTheNumeral(level: 3))
{
    private const double TravelTime = 1.2;

    private static readonly Vector2 Foot = new(3, -1.15f);
    private static readonly Vector2 Roof = new(0, 2.2f);

    protected override Line Story => new("The new tower has no lights yet.", "La torre nueva todavía no tiene luces.");

    protected override void Build(Stage stage)
    {
        var tower = stage.Prop(TowerArt.Tower, Foot, order: -15);
        var game = stage.Controller(
            new Override_Game_557_ChallengeController
            {
                fifthFloorWindows = stage.TopFloor(TowerArt.LitFloor, tower),
                pulse = stage.Play.Add(new Game_557_PulseAnim()),
                AvatarMaterial = stage.AvatarFigure(),
                HostMaterial = new(stage.Cast.Host.Owner),
            }
        );
        stage.Keyboard = new Override_Game_557_KeyboardAccessibilityManager();
        stage.Options(
            new()
            {
                Count = 4,
                OnHue = hue => Cards.Blank(hue, 250, 150),
                Size = new(2.5f, 2),
                Layout = Layout.Ground(-3.6f, width: 10.6f),
            }
        );
        stage.LightsUp(
            game,
            TowerArt.LitFloor,
            tower,
            new()
            {
                On = Holders.Cloud,
                Area = Bounds.Around(new Vector2(-1.65f, 2.3f), new Vector2(4, 2.9f)),
                Motion = Motions.Bob,
            }
        );

        var (power, lighting) = (stage.Script.Section("power on"), stage.Script.Section("top floor"));
        // The order matters: presses counts from 0 and indexes this list, so power on must come
        // before top floor.
        var button = new Override_Game_557_InteractionManager { skipButtonUpTime = [power.Start, lighting.Start] };
        button.PlaceOn(stage, StoreyStaging.LightSwitch, new Vector2(0, -1.5f));
        button.EndsIntro(stage, new("Tap the button to turn the power on.", "Toca el botón para que haya luz."), power);
        power.Speech.Sound(Sounds.Beep).Wait(0.5);
        power.End = game.IntroFinished;

        stage.AsksForTheTopFloor(button, lighting);
        LookUp(stage, game, lighting);
        stage.ReunitesNumbersWithDots(round => [round.Right.Choice.Picture], level: -3.7f);
    }

    private static void LookUp(Stage stage, Override_Game_557_ChallengeController game, Section lighting)
    {
        // The sky goes on above the stage as its own mirror image.
        var view = Screen.Bounds.Size;
        // Its centre lies one view height up less 0.02, so the two skies overlap by a sliver and
        // no gap shows between them.
        var sky = stage
            .Prop(Setting.City.Picture.Fitted(view.X, view.Y), new Vector2(0, view.Y - 0.02f), order: -30)
            .Hidden();
        sky.Picture().FlipY = true;
        // The way down is timed in three parts. The move takes 1.2 seconds, but the snap is
        // signalled after 1.2 - 0.4 = 0.8 and waits 0.5 itself, so it sets the height at about
        // 1.3, when the move is over. The sky is hidden at 0.8 + 0.6 = 1.4, after the snap; much
        // earlier, and the camera could still be looking at the space above the stage.
        lighting
            .Before.Show(sky)
            .Signal(() => game.FadeAvatarAndHost(true), "the friends stay below")
            .Signal(() => Camera.Main.Owner.MoveTo(Roof, TravelTime), "look up")
            .Wait(TravelTime)
            .Signal(game.ToggleFifthFloorWindows)
            .Sound(Sounds.Ding)
            .Effect(Fx.Firework, new Vector2(Foot.X, 5))
            .Wait(1)
            .Signal(() => Camera.Main.Owner.MoveTo(Vector2.Zero, TravelTime), "look down")
            .Wait(TravelTime - 0.4)
            .Signal(game.SnapCameraToOriginalPosition)
            .Signal(() => game.FadeAvatarAndHost(false), "the friends are back")
            .Wait(0.6)
            .Hide(sky);
    }
}
