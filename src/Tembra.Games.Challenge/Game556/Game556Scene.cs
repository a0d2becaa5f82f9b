/*
 * Builds a city scene in which each animal that is found is sent to a tower, where floors light
 * up. In each round the right option fades and a walker is tossed to the door in its place. After
 * the rounds, a light switch leads to a section of its own that lights the top floor, and the
 * ending fades the avatar and the host. The controller is made early because the lights and the
 * steps of the script call on it.
 */
using Tembra.Games.Sets.Storeys;

namespace Tembra.Games.Challenge.Game556;

/// <summary>
/// In the city, the child tells who stands where in line. Each animal that is found goes home, and lights a floor.
/// </summary>
public sealed class Game556Scene() : ChallengeScene(556, Setting.City, new PlacesInLine(level: 3))
{
    private static readonly Vector2 Foot = new(4.3f, -1.1f);

    protected override Line Story => new("Everyone is going home.", "Todos vuelven a casa.");

    protected override void Build(Stage stage)
    {
        var house = stage.Prop(TowerArt.House, Foot, order: -15);
        var game = stage.Controller(
            new Game_556_ChallengeController
            {
                fifthFloorWindows = stage.TopFloor(TowerArt.LitStorey, house),
                pulse = stage.Play.Add(new Game_556_PulseAnimation { expandAmount = 1.06f }),
                avatarMaterial = stage.AvatarFigure(),
                hostMaterial = new(stage.Cast.Host.Owner),
            }
        );
        stage.Keyboard = new KeyboardAccessibilityManagerGenericScript_Game_556();
        stage.Options(
            new()
            {
                Count = 4,
                OnHue = FrameProps.Billboard,
                Layout = Layout.Ground(-3.8f),
            }
        );
        stage.LookOut(house);
        var door = Foot + new Vector2(0, 0.35f);
        foreach (var round in stage.Rounds)
        {
            // The option fades as its walker sets out, so the animal doesn't seem to be in two
            // places.
            round.Solved.After.Fade(round.Right.Object, 0);
            var walker = stage.Toss(round.Solved.After, round.Right, door, size: 0.9f, round.Group);
            // The wait lasts as long as the toss, so the knock and the fade come when the walker
            // reaches the door.
            round.Solved.After.Wait(Tossing.Time).Sound(Sounds.Knock).Fade(walker, 0);
        }
        stage.LightsUp(game, TowerArt.LitStorey, house, new() { Area = new(new(-5.4f, 0.5f), new(2.7f, 3.5f)) });

        // The button jumps to the start of this section, so the section is made before it and
        // filled with steps afterwards.
        var lighting = stage.Script.Section("top floor");
        var button = new Game_556_InteractionManager { skipButtonUpTime = lighting.Start };
        button.PlaceOn(stage, StoreyStaging.LightSwitch, new Vector2(0, -1.5f));
        stage.AsksForTheTopFloor(button, lighting);
        lighting
            .Before.Signal(game.ToggleFifthFloorWindows)
            .Sound(Sounds.Ding)
            .Effect(Fx.Sparkle, Foot + new Vector2(0, 4.3f));
        stage.Ending.After.Signal(() => game.FadeAvatarAndHost(true), "the friends go home too").Wait(0.4);
    }
}
