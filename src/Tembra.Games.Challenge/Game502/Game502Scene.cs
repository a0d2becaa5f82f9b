/*
 * Builds a cave in which a ray of light marks the right solid. The ray is one prop shared by the
 * rounds: it is moved while a round is prepared, fades in before the praise for a right answer,
 * and fades out after it together with that answer. The controller does the fading, and the scene
 * decides when.
 */
using Tembra.Art.Sketching;

namespace Tembra.Games.Challenge.Game502;

/// <summary>In a cave, the child taps the solid shape that is asked for, and a ray of light falls on it.</summary>
public sealed class Game502Scene() : ChallengeScene(502, Setting.Cave, new SolidShapes(level: 2))
{
    private const float FloorLevel = -3.6f;

    private static readonly Sprite Ray = Drawn.Sprite(
        "ray of light",
        s =>
        {
            Ink light = 0xFFF3B0;
            // The beam widens from 80 units at its far end to 300 at y = 0, and grows fainter on
            // the way, from 0.95 to 0.45.
            s.Fade(Forms.Polygon(-40, -700, 40, -700, 150, 0, -150, 0), light.Alpha(0.95f), light.Alpha(0.45f));
            s.Flat(Forms.Oval(0, 0, 150, 34), light);
        }
    );

    protected override Line Story =>
        new("There are treasures hidden in this cave!", "¡En esta cueva hay tesoros escondidos!");

    protected override void Build(Stage stage)
    {
        var ray = stage.Prop(Ray, new Vector2(0, FloorLevel), order: -9);
        // Starts unseen, so that the first FadeInRayOfLight has something to fade in from.
        ray.Picture().Alpha = 0;
        var chest = stage.Standing(Chests.OfGold, new Vector2(0, -1.2f), size: 2, order: -8).Hidden();
        stage.Ending.Before.Enters(chest);
        var game = stage.Controller(
            new Game_502_ChallengeController { sparkle = Fx.Sparkle.Create(), rayOfLight = ray }
        );
        stage.Options(
            new()
            {
                IsBare = true,
                Size = new(2.35f),
                Layout = Layout.Ground(FloorLevel),
            }
        );

        stage.Reunites(stage.Each(round => round.Right.Choice.Picture), level: -3.2f, size: 1.8f, step: 2);
        stage.RevealOptions = game.FadeInAllOptions;
        // Home is read when the round is prepared, not during Build, and the ray then stands under
        // the right option before it is lit.
        foreach (var round in stage.Rounds)
            round.Prepare(() => ray.Position = new Vector2(round.Right.Home.X, FloorLevel));
        stage.Every(round => round.Correct.Before).Signal(game.FadeInRayOfLight).Sound(Sounds.Magic);
        stage.Every(round => round.Correct.After).Signal(game.FadeOutCorrectAns).Signal(game.FadeOutRayOfLight);
    }
}
