/*
 * Seats two guests behind a table and gives each round a lantern with dots, an outline in the sky
 * and a hidden star with the right number. Build hands the figures, hands and outlines to
 * Game260_OverrideScript, which acts on them when the timeline signals. Once a round is solved,
 * its outline goes, the star pops up beside the lantern, and then it flies to where the outline
 * was. For the ending, small lanterns with the same dots enter above the plates with the answers.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Challenge.Game260;

/// <summary>
/// At a supper under the stars, the child reads the dots on a lantern, and hangs its number up as a star.
/// </summary>
public sealed class Game260Scene() : ChallengeScene(260, Setting.NightSky, new QuickLook(level: 2))
{
    private const float TableTop = -2.55f;
    private const float SeatHeight = 0.55f;
    private const float StarSize = 2.6f;
    private const float SkySize = 0.3f;
    private const float PlateStep = 1.75f;
    private const float SmallLanternLevel = 1.9f;
    private const double FlightTime = 0.7;
    private static readonly Vector2 LanternPlace = new(0, 1.9f);
    private static readonly Vector2 StarPlace = new(3.3f, 1.9f);

    protected override Character Host => Character.Sovi;

    protected override Line Story => new("Tonight we eat under the stars!", "¡Esta noche cenamos bajo las estrellas!");

    private static Sprite Table =>
        Drawn.Sprite(
            "supper table",
            s =>
            {
                s.Bold(Box(570, 60, 26, 110, 6).Paired, Paints.Bark, 4);
                var cloth = Box(-628, 0, 1256, 104, 14);
                s.Bold(cloth, Paints.Linen, 4);
                // The stripes start at -620 and the last one ends at 620, which leaves 8 at either
                // side of the cloth.
                using (s.Within(cloth))
                    for (var x = -620; x < 620; x += 80)
                        s.Flat(Box(x, 0, 40, 104), Paints.Cherry.Alpha(0.3f));
                // As see-through as the stripes and drawn over them, so the crossings come out
                // darker and the cloth looks checked.
                s.Flat(Box(-628, 34, 1256, 36), Paints.Cherry.Alpha(0.3f));
            }
        );

    private static Sprite Hand => Drawn.Sprite("Sovi's hand", s => s.Bold(Oval(0, 0, 19, 14), 0x6FD98F, 3));

    protected override void Build(Stage stage)
    {
        stage.OwnSubjects();
        var (sovi, avatar) = (stage.Cast.Host.Owner, stage.Cast.AvatarFront);
        // Lifts the guests so that they show above the table; the side view of the avatar below
        // gets half as much, 0.275.
        foreach (var guest in (SceneObject[])[sovi, avatar])
            guest.Position += Vector2.UnitY * SeatHeight;
        stage.Cast.AvatarSide.Position += Vector2.UnitY * SeatHeight / 2;
        BeforeTheGuests(stage, Table, 0);
        // The outlines are made in the order of the rounds, since the controller finds them by
        // challenge number. Each measures 0.3 × 2.6 = 0.78, the size to which the star shrinks,
        // and both use InTheSky, so the star lands exactly in its outline.
        var game = stage.Controller(
            new Game260_OverrideScript
            {
                sovi = sovi,
                avatar = avatar,
                soviHand = [.. ((float[])[-0.5f, 0.5f]).Select(x => BeforeTheGuests(stage, Hand, sovi.Position.X + x))],
                outline = stage.Each(round =>
                    stage
                        .Prop(Lights.UnlitStar, InTheSky(round), SkySize * StarSize, round.Group)
                        .Animated(Motions.Breathe)
                ),
            }
        );
        stage.Options(
            new()
            {
                Count = 4,
                On = Holders.Plate,
                Size = new(1.95f),
                Layout = Layout.Ground(TableTop, width: 8.6f),
            }
        );
        // Both are further from the middle than 4.3, half the width of the plates' row, and so
        // stand beside the plates.
        foreach (var (food, x) in ((Thing, float)[])[(Pictures.Soup, -4.85f), (Pictures.Bread, 4.95f)])
            stage.Prop(food.Sprite.OnItsFeet(), new Vector2(x, TableTop), size: 1.1f);
        stage.RevealOptions = game.FadeOptionsInOpportunity;
        foreach (var round in stage.Rounds)
        {
            HangLantern(stage, round);
            var star = stage.Prop(Holders.Star.With(round.Right.Choice.Picture), StarPlace, StarSize).Hidden();
            round.Solved.Story.Show(star).Play(star, Motions.PopIn).Sound(Sounds.Star);
            // The star keeps its scale of 0.3 when its picture is swapped, so the gold star is
            // fitted to the full StarSize.
            round
                .Solved.After.Move(star, InTheSky(round), FlightTime)
                .Scale(star, SkySize, FlightTime)
                // Numbers in the sky would read as a row in which one is missing.
                .Signal(
                    () => star.Picture().Sprite = Controls.GoldStar.Fitted(StarSize, StarSize),
                    "shine without a number"
                );
            // Comes before the story in which the star appears, and while the challenge is still
            // the current one, as OutlineOFF goes by its number.
            round.Solved.Before.Signal(game.OutlineOFF);
        }
        // In the end, all lanterns hang over the plates with their numbers.
        foreach (var round in stage.Rounds)
        {
            // The same step as for the plates in Reunites below, so that each lantern hangs over
            // its own number.
            var at = new Vector2(stage.InRow(round, PlateStep), SmallLanternLevel);
            var lantern = stage.Prop(SmallLantern(round.Number), at, order: -3).Hidden();
            // As a child of the hidden lantern, the dots stay out of sight until it enters.
            stage.Prop(round.Lesson.Shown[0], at, size: 0.9f, lantern, order: 1);
            stage.Ending.Before.Enters(lantern);
        }
        stage.Reunites(round => round.Answer, TableTop, PlateStep, size: 1.6f);
        stage.Ending.Before.Signal(game.EndGame);

        // Neighbours alternate between heights 4.4 and 4.1, so the stars do not form a straight
        // line.
        Vector2 InTheSky(StagedRound round) => new(stage.InRow(round, 0.9f) + 3.96f, 4.4f - 0.3f * (round.Index % 2));
    }

    private static SceneObject BeforeTheGuests(Stage stage, Sprite picture, float x)
    {
        var thing = stage.Prop(picture, new Vector2(x, TableTop), parent: stage.Backdrop, order: 5);
        // Order counts only within a sorting layer, so the 5 can bring the thing in front of the
        // guests only from their own layer.
        thing.Picture().SortingLayer = SortingLayer.Characters;
        return thing;
    }

    private static Sprite SmallLantern(int number) =>
        Drawn.Sprite(
            $"small paper lantern {number}",
            s =>
            {
                s.Line("M0-260V-50", Paints.Linen, 3);
                s.PaperLantern(0, 0, 64, Paints.Bright(number));
            }
        );

    private static void HangLantern(Stage stage, StagedRound round)
    {
        var lantern = stage
            .Prop(Lights.HungLantern(round.Number), LanternPlace, parent: round.Group)
            .Animated(Motions.Sway);
        // The lantern is its parent, so the dots sway along with it.
        stage.Prop(round.Lesson.Shown[0], LanternPlace, size: 2, lantern, order: 1);
    }
}
