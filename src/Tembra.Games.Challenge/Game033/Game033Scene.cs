/*
 * Builds a weather game in which one shared cloud serves all the rounds. Its sprites, one per
 * round, go to Game_033_2A_ChallangeController, which swaps them as challenges start, while the
 * cues set here fade the cloud out once a round is solved. The ending hides the last round's group
 * and brings in one rainbow band per round, drawn by Band from the round's index.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using Tembra.Games.Sets.Skies;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Challenge.Game033;

/// <summary>
/// Over the field, a big cloud brings the weather, the child finds what helps in it, and after the last storm a rainbow
/// grows band by band.
/// </summary>
public sealed class Game033Scene() : ChallengeScene(33, Setting.Field, new ReadyForWeather(level: 1))
{
    protected override Line Story =>
        new("The big cloud keeps changing the weather!", "¡La nube grande cambia el tiempo a cada rato!");

    protected override void Build(Stage stage)
    {
        var cloud = stage
            .SharedSubjects(
                new()
                {
                    On = FrameShapes.Cloud(Hue.Blue),
                    Area = Bounds.Around(new(0, 2.6f), new(5, 3.8f)),
                    Motion = Motions.Bob,
                }
            )
            .Single();
        var game = stage.Controller(
            new Game_033_2A_ChallangeController
            {
                bigCloud = cloud.Renderer.Owner.Unseen(),
                bigCloudSprites = cloud.ByRound,
                cloudOldScale = Vector2.One,
                targetScale = new Vector2(1.2f),
            }
        );
        stage.Options(
            new()
            {
                OnHue = FrameProps.Crate,
                Size = new(2.85f),
                Layout = Layout.Ground(y: -3.45f),
                Children = [],
            }
        );
        foreach (var round in stage.Rounds)
        {
            stage.CloudsOver(round, round.Lesson.Shown[0]);
            // Fading out here lets the next challenge's start swap the sprite and fade the cloud
            // in again.
            round.Solved.After.Signal(() => game.Fade(game.bigCloud, 0), "the cloud clears").Wait(0.4);
        }
        stage.Reunites(round => round.Answer, level: -3.6f);
        stage.Ending.Before.Hide(stage.Rounds[^1].Group);
        foreach (var round in stage.Rounds)
        {
            var band = stage.Prop(Band(round.Index), new Vector2(0, -1), order: -12).Hidden();
            stage.Ending.Reveal.Enters(band).Sound(Sounds.Magic).Wait(0.4);
        }
    }

    private static Sprite Band(int index) =>
        Drawn.Sprite(
            $"rainbow band {index}",
            s =>
            {
                // The round's index picks the colour, so a sixth round would run past the end of
                // this array.
                Ink[] colours = [Paints.Cherry, Paints.Tangerine, Paints.Lemon, Paints.Mint, Paints.Cobalt];
                // Radii step by 23 but rings are 24 wide, so neighbours overlap by one and leave
                // no gap: band 0 spans 356 to 380, band 1 spans 333 to 357.
                float radius = 380 - 23 * index;
                // The box keeps the part of the ring from -radius to 0, which is the arch.
                s.Flat(
                    (Disc(0, 0, radius) - Disc(0, 0, radius - 24)) & Box(-radius, -radius, 2 * radius, radius),
                    colours[index]
                );
                s.Flat(Disc(radius - 12, 0, 26).Paired, Ink.White);
            }
        );
}
