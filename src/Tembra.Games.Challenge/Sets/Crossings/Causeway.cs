/*
 * Builds the road and the stream for a drive and hands both to a G292_StoneTrigger, which Lay
 * returns. The road's stretches hang under one parent and the stream's pieces under another, so
 * each strip can move as a whole. Lay sets out the repeating stones, a hidden last stone that
 * carries the sign and the road after the bridge, and, for a long trip, further stones for a
 * change of road. Flood fills the stream in layers, far water, animals and near waves, so that
 * each animal looks half sunk. The drawbridge comes last, because it needs the finished road.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using Tembra.Games.Challenge.Sets.Driving;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Challenge.Sets.Crossings;

/// <summary>A road beside a stream, in which animals wait for their turn to swim.</summary>
public static class Causeway
{
    /// <summary>The order of an animal between the near and the far waves of the stream.</summary>
    public const int InStream = -11;

    /// <summary>
    /// For a long trip, Lay picks lap[0] to lap[4] by number, so a smaller count would fail there
    /// and a larger one would leave stones out of the groups.
    /// </summary>
    private const int StonesInLap = 5;
    /// <summary>
    /// Slab sets out its dashes and snow by hand for this width, and its clipping box repeats the
    /// 400, so a change here has to be carried over there.
    /// </summary>
    private const int StoneWidth = 400;

    /// <summary>Enough to drive on through the farewell.</summary>
    private const int StonesBeyondBridge = 6;
    /// <summary>
    /// Stones, water and the trigger's box all start from here, so they shift together when it
    /// changes.
    /// </summary>
    private const float LeftEnd = -8.2f;
    private const float StreamLevel = -0.55f;

    /// <summary>From the middle of the last stretch of road.</summary>
    public static readonly Vector2 Bridge = new(4.5f, 0);

    public static readonly Ink Asphalt = 0x6E7396;
    public static readonly Ink Shallows = 0x5FCBF0;
    public static readonly Ink Depths = 0x35AEE2;

    /// <summary>
    /// So tall that no animal is hidden behind its face. It stands on the far kerb, behind the car.
    /// </summary>
    private static Sprite Sign =>
        Drawn.Sprite(
            "sign at a crossing",
            s =>
            {
                s.Shadow(0, -46, 26);
                // The foot ends at -162 + 116 = -46, which is also the far edge of the road in
                // Slab. The triangle is drawn afterwards and covers the top of the post.
                s.Bold(Box(-6, -162, 12, 116, 4), Paints.Steel, 3);
                s.Bold(Polygon(0, -234, 44, -160, -44, -160).Rounded(8), Paints.Cherry, 4);
                s.Flat(Polygon(0, -214, 27, -169, -27, -169).Rounded(4), Paints.Linen);
                s.Line("M-14-177q7-7 14 0t14 0M-8-190q4-5 8 0t8 0", Paints.Cobalt, 4);
            }
        );

    public static G292_StoneTrigger Lay(
        Stage stage,
        bool isLong,
        Bather bather,
        Ink paving,
        bool isIcy,
        float speed,
        SceneObject green
    )
    {
        // Pieces are placed by their position on the stage. With the parent at this height, a
        // stone laid at RoadLevel comes out at StoneLevel within it. The stream does the same with
        // its own two levels.
        var platform = new SceneObject("Road", stage.Play)
        {
            Position = Vector2.UnitY * (Dashboard.RoadLevel - G292_StoneTrigger.StoneLevel),
        };
        var slab = Slab(paving, isIcy);
        // Five steps together make StoneLap slab widths, so the spacing follows from the lap and
        // not from the slab alone.
        var step = slab.Size.X * G292_StoneTrigger.StoneLap / StonesInLap;
        SceneObject[] lap = [.. Enumerable.Range(0, StonesInLap).Select(place => Stone("Stone", place, platform))];

        // It shares the first stone's place and stays hidden at first. The sign and the road
        // beyond the bridge are its children, so they move with it.
        var last = Stone("Last stone", 0, platform).Hidden();
        var box = stage.Prop(Sign, last.Position + Vector2.UnitX * 1.9f, parent: last, order: 4);
        // The box lies to the left of the sign, from 2.65 to 0.65 before it, and reaches from its
        // base 3 up. Measured from the middle of the last stone, that is from -0.75 to 1.25.
        box.Add(
            new BoxCollider
            {
                Size = new(2, 3),
                Offset = new(-1.65f, 1.5f),
                TakesPointer = false,
            }
        );
        box.Add(new G292_BoxTrigger());

        // The first slab lies 4.5 - 1 + 4.9 = 8.4 from the middle of the last stone, and the sixth
        // 32.9, which leaves the gap for the bridge.
        for (var place = 1; place <= StonesBeyondBridge; place++)
            stage.Prop(slab, last.Position + Vector2.UnitX * (Bridge.X - 1 + 4.9f * place), parent: last, order: -6);

        var stream = new SceneObject("Stream", stage.Play)
        {
            Position = Vector2.UnitY * (StreamLevel - G292_StoneTrigger.WaterLevel),
        };
        // It hangs under neither road nor stream, so it stays put when they move. The offset is
        // half the width, so the box runs from LeftEnd 60 to the right.
        var trigger = new SceneObject("In sight") { Position = new Vector2(LeftEnd, 0) };
        trigger.Add(
            new BoxCollider
            {
                Size = new(60, 6),
                Offset = new(30, 0),
                TakesPointer = false,
            }
        );
        // Each group takes four stones, but a lap has five, so hidden spares fill up two and three
        // to four. The new stretches cover places 4 to 7 and 0 to 3. A short trip changes no road
        // and gets empty lists.
        var road = trigger.Add(
            new G292_StoneTrigger
            {
                platform = platform,
                waterPlatform = stream,
                stones = lap,
                water = Flood(stage, stream, bather, isLong),
                rStone = last,
                oldObject = isLong ? [new(Spare(), lap[0], lap[1], Spare()), new(lap[2], lap[3], lap[4], Spare())] : [],
                objectsToReposition = isLong ? [NewStretch(4), NewStretch(0)] : [],
                speed = speed,
            }
        );
        Drawbridge.Span(
            stage,
            platform,
            bather,
            new Drawbridge
            {
                road = road,
                green = green,
                place = Bridge,
            }
        );
        return road;

        SceneObject Spare() => Stone("Stone", 0, platform).Hidden();

        G292_StoneTrigger.ObjectsToReposition NewStretch(int first) =>
            new(Fresh(first), Fresh(first + 1), Fresh(first + 2), Fresh(first + 3));

        // Unlike the spares, these do not hang under the road's parent, so they do not move with
        // it from the start.
        SceneObject Fresh(int place) => Stone("New stone", place, stage.Play).Hidden();

        SceneObject Stone(string name, int place, SceneObject parent) =>
            Piece(
                stage,
                name,
                slab,
                new Vector2(LeftEnd + step * (place + 0.3f), Dashboard.RoadLevel),
                parent,
                order: -6
            );
    }

    /// <summary>Lays the pieces of the stream, and returns the first.</summary>
    private static SceneObject Flood(Stage stage, SceneObject stream, Bather bather, bool isLong)
    {
        // Either way six animals swim: one in each of six narrow pieces, or two in each of three
        // wide ones.
        var (pieces, lap, width) = isLong
            ? (6, G292_StoneTrigger.LongWaterLap, 400)
            : (3, G292_StoneTrigger.ShortWaterLap, 800);
        var (deep, ripples) = (Water(width, isFront: false), Water(width, isFront: true));
        var step = deep.Size.X * lap / pieces;
        // So that the car hides an animal where a long trip begins, and at the crossing of a short one.
        var start = isLong ? -0.18f : 0.34f;
        SceneObject? first = null;
        for (var place = 0; place < pieces; place++)
        {
            var piece = Piece(
                stage,
                "Water",
                deep,
                new Vector2(LeftEnd + step * (place + start), StreamLevel),
                stream,
                order: -12
            );
            first ??= piece;
            stage.Prop(ripples, piece.Position, parent: piece, order: -10);
            // A quarter step to either side keeps pairs evenly spaced across the seams: the
            // animals lie at -1/4 and 1/4 of a step, and the next piece's first at 3/4.
            foreach (var x in isLong ? [0] : (float[])[-step / 4, step / 4])
                stage
                    .Prop(bather.Animal, piece.Position + new Vector2(x, bather.Afloat), bather.Size, piece, InStream)
                    .Animated(Motions.Bob);
        }
        return first!;
    }

    private static SceneObject Piece(Stage stage, string name, Sprite look, Vector2 at, SceneObject parent, int order)
    {
        var piece = stage.Prop(look, at, parent: parent, order: order);
        piece.Name = name;
        // A thin strip as wide as the picture, so resizing the drawing resizes it too.
        piece.Add(new BoxCollider { Size = new(look.Size.X, 0.2f), TakesPointer = false });
        return piece;
    }

    private static Sprite Slab(Ink paving, bool isIcy) =>
        Composed.Drawn(
            $"road with a kerb {paving.Value} {isIcy}",
            StoneWidth,
            110,
            s =>
            {
                s.Flat(Box(-StoneWidth / 2, -46, StoneWidth, 90), paving);
                // The asphalt is 8 narrower than the paving on both sides, and what shows of the
                // paving is the kerb.
                s.Flat(Box(-StoneWidth / 2, -38, StoneWidth, 74), Asphalt);
                foreach (var left in (float[])[-150, -30, 90])
                    s.Flat(Box(left, -4, 60, 6, 3), Ink.White);
                if (!isIcy)
                    return;
                // Nothing lies at the far end, which the next stretch may cover.
                var (far, near) = (
                    Puffs(-170, -40, 16, -144, -42, 20, -116, -40, 14, 14, -42, 16, 46, -42, 21, 76, -40, 14),
                    Puffs(-60, 42, 15, -30, 44, 21, 2, 42, 14, 74, 44, 16)
                );
                // The puffs bulge over the kerbs, so they are cut to the outline of the slab.
                s.Flat((far + near) & Box(-200, -46, 400, 90), Ink.White);
                s.Flat(Oval(-62, -10, 50, 12) + Oval(-34, -4, 40, 10) + Oval(44, 18, 44, 9), 0xC4ECFF);
                s.Line("M-94-12H-60M-50-6H-26M20 16H44", Ink.White, 4);
            }
        );

    private static Sprite Water(int width, bool isFront) =>
        Composed.Drawn(
            $"stream {width} {isFront}",
            width,
            130,
            s =>
            {
                if (isFront)
                {
                    // Waves lap around the swimmers, and go on in the next piece, which overlaps this one.
                    var crests = string.Concat(Enumerable.Repeat("q10.333-12 20.666 0t20.666 0", width / 40));
                    // One repeat is 41.332 long. A width of 400 gets ten, or 413.32, and so runs
                    // 13.32 past the right edge. The division drops any remainder, so widths
                    // should be multiples of 40.
                    s.Flat(Curve($"M{-width / 2} 4{crests}V62H{-width / 2}Z"), Depths);
                    s.Line($"M{-width / 2} 4{crests}", Shallows.Light(0.5f), 4);
                }
                else
                    s.Flat(Box(-width / 2f, -44, width, 60), Shallows);
                // The limit keeps each stroke, 40 long, inside the piece. At a width of 400 they
                // start at -130, -6 and 118.
                for (var x = 70 - width / 2; x < width / 2 - 80; x += 124)
                    s.Line($"M{x} {(isFront ? 30 : -24)}q10-9 20 0t20 0", Ink.White.Alpha(0.7f), 4);
            }
        );
}
