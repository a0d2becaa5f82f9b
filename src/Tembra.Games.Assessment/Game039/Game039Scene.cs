/*
 * Hangs three maps on a washing line for each question and keeps a treasure chest hidden for the
 * ending. The controller lets the maps sway during the wait for an answer and starts the chest's
 * rattle at the end. The ending shows crab and chest, then StartInputWait halts it until a tap or
 * the end of its countdown; what follows opens the chest by two clips, one that flattens the lid
 * and one that raises its inside.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using Tembra.Games.Assessment.Sets.Marking;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Assessment.Game039;

/// <summary>On the beach, the child follows a crab from map to map, and at last finds a treasure chest.</summary>
public sealed class Game039Scene() : CheckUpScene(39, Setting.Beach, new PositionWords(level: 2, Pictures.Crab))
{
    private const float MapHeight = 0.8f;
    private const float AroundMap = 1.8f;

    private static readonly Vector2 ChestPlace = new(0, -3.6f);

    private static readonly Holder Map = new(
        "treasure map",
        270,
        330,
        Composed.Around(0, 17, 214, 214),
        s =>
        {
            s.Line("M-90-130V-163M90-130V-163", Paints.Bark, 5);
            s.Bold(Box(-120, -128, 240, 264, 6), 0xFFF3D0, 5);
            for (var step = 0; step < 9; step++)
                s.Flat(Disc(20 * step - 100, -90 - 9 * MathF.Sin(0.9f * step), 4), Paints.Timber.Dark(0.1f));
            s.Bold(Box(78, -110, 30, 24, 7), Paints.Bark, 3);
            s.Flat(Box(78, -100, 30, 4) + Box(90, -103, 6, 10, 2), Paints.Lemon);
            s.Bold(Box(-131, -140, 262, 24, 12) + Box(-131, 124, 262, 24, 12), Paints.Timber, 4);
        },
        Posture.Floats
    );
    private static readonly Sprite Chest = Drawn.Sprite(
        "treasure chest",
        s =>
        {
            s.Bold(Box(-104, -96, 208, 96, 8), Paints.Bark, 8);
            s.Flat(Box(56, -96, 18, 94).Paired + Box(-104, -100, 208, 14, 4), Paints.Lemon.Dark(0.08f));
            s.Bold(Box(-19, -104, 38, 46, 8), Paints.Lemon, 3);
            s.Flat(Disc(0, -86, 6) + Box(-3, -86, 6, 18), Ink.Dusk);
        }
    );
    private static readonly Sprite Gold = Drawn.Sprite(
        "gold in a chest",
        s =>
        {
            // The term coin * (10 - coin) heaps the coins: it is 0 at both ends and 25 in the
            // middle, and coins with odd numbers sit 12 lower. Coin 4 comes to y -124, coin 5 to
            // -113.
            for (var coin = 0; coin < 11; coin++)
                s.Bold(Disc(-80 + 16 * coin, -100 - coin * (10 - coin) + coin % 2 * 12, 19), Paints.Lemon, 3);
        }
    );
    private static readonly Sprite Lid = Drawn.Sprite(
        "lid of a chest",
        s =>
        {
            // The lid hangs down from its origin, so TurnAway, which takes its height to 0, draws
            // the front edge up to the back one.
            s.Bold(Box(-104, 0, 208, 70, 26), Paints.Bark, 6);
            s.Flat(Box(56, 4, 18, 62).Paired, Paints.Lemon.Dark(0.08f));
        }
    );
    private static readonly Sprite InsideOfLid = Drawn.Sprite(
        "inside of a lid",
        s => s.Bold(Box(-104, -110, 208, 120, 40), Paints.Bark.Dark(0.3f), 6)
    );

    /// <summary>Its front edge goes up and back, and then its inside is seen.</summary>
    private static readonly AnimationClip TurnAway = new AnimationClip("turn away", 0.2f, ClipEnd.Hold).Stretch(
        "",
        (0, 1, 1),
        (0.2f, 1, 0)
    );
    /// <summary>
    /// Starts at half height, when the inside of the lid has just been shown, and holds its full
    /// height at the end.
    /// </summary>
    private static readonly AnimationClip TurnUp = new AnimationClip("turn up", 0.35f, ClipEnd.Hold).Stretch(
        "",
        (0, 1, 0.5f),
        (0.35f, 1, 1)
    );
    private static readonly AnimationClip Rattle = new AnimationClip("rattle", 1.2f, ClipEnd.Loop).Rotate(
        "",
        (0, 0),
        (0.15f, 4),
        (0.4f, -4),
        (0.6f, 0)
    );

    public override Sprite Icon => Pictures.TreasureChest;

    protected override Line Story =>
        new("The crab's maps will lead us to the treasure!", "¡Los mapas del cangrejo nos llevarán al tesoro!");

    protected override void Build(Stage stage)
    {
        stage.Prop(Layout.WashingLine().Furniture!(Setting), new Vector2(0, MapHeight + 2.02f), order: -11);
        stage.OfferOwn(
            [new(-3.6f, MapHeight), new(0, MapHeight), new(3.6f, MapHeight)],
            seat =>
            {
                var map = stage
                    .Prop(Map.With(seat.Choice.Picture), seat.At, parent: seat.Round.Group)
                    .Animated(Motions.Sway)
                    .Framed(stage);
                // Animated has given the map its sway, but it must hang still until the
                // controller's AnimateOptions sets it going.
                map.Require<Animator>().Enabled = false;
                return map;
            }
        );
        stage.KeepsWhatFollows();
        var crab = stage.Standing(Pictures.Crab, ChestPlace + new Vector2(2.4f, -0.2f), size: 1.3f).Hidden();
        var chest = stage.Prop(Chest, ChestPlace, order: -12).OnShadow(-16).Animated(Rattle).Hidden();
        chest.Add(new BoxCollider { Size = new(2.6f, 2), Offset = new(0, 1) });
        // From back to front the chest is inside of lid -15, gold -14, lid -13, front -12, so the
        // closed lid lies over the gold, and the inside of the opened one stands behind it.
        var (inside, lid) = (
            stage.Prop(InsideOfLid, ChestPlace + new Vector2(0, 1.2f), parent: chest, order: -15).Hidden(),
            stage.Prop(Lid, ChestPlace + new Vector2(0, 2), parent: chest, order: -13)
        );
        stage.Prop(Gold, ChestPlace, parent: chest, order: -14);
        // The controller switches the animator on at the end of the game, and StartInputWait opens
        // the collider, so earlier taps on the chest do nothing.
        chest.Require<Animator>().Enabled = chest.Require<Collider>().Enabled = false;
        var treasure = chest.Add(new EE_Game_039EndGame { treasureObject = chest, clickonPlay = Sounds.Click });
        var game = stage.Controller(new EE_Game_039ChallengeController { chestObject = chest });
        stage.Rules.firstPromptDuration = 10;
        stage
            .Every(round => round.Correct.Before)
            .Signal(() => Fx.Sparkle.PlayAt(game.OptionObject(game.ansId).Position, AroundMap), "sparkle");
        // StartInputWait pauses this sequence, so the steps after it wait for PlayOn. Setting
        // Breathe then replaces the rattle, and the inside is made active between the two clips,
        // so that it is not seen before the lid is flat.
        stage
            .Ending.Reveal.Enters(crab)
            .Enters(chest)
            .Sound(Sounds.Thud)
            .Say(new("Tap the treasure chest to open it!", "¡Toca el cofre para abrirlo!"))
            .Signal(treasure.StartInputWait)
            .Wait(0.1)
            .Signal(treasure.ResetTouchInactivity)
            .Signal(() => chest.Require<Animator>().States = new AnimationSet(Motions.Breathe), "open the chest")
            .Play(lid, TurnAway)
            .Signal(() => inside.Active = true, "see its inside")
            .Play(inside, TurnUp)
            .IsGlad(crab)
            .Sound(Sounds.Coin)
            .Effect(Fx.StarBurst, ChestPlace + new Vector2(0, 1.5f))
            .Wait(0.8);
        // The tap is a move just while the collider is open, which is when the treasure takes one.
        stage.Key.Ending.Add(new Turn(Move.Tap(chest)) { When = () => treasure.IsWaiting });
    }
}
