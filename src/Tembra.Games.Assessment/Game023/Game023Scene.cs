/*
 * Sets up a backpack as the only drop target, a shelf of camping gear, and the controller that
 * flies a dropped option into the backpack's opening. Each option's target picture is moved into
 * the backpack, at a spot that depends on the round, so the packed things line up instead of
 * covering each other. Every question restarts the floating of the holders. The ending fades the
 * shelf and moves the things of every other round down beside the backpack.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Assessment.Game023;

/// <summary>At the campsite, things lie on a table, and the child packs the named one into the backpack.</summary>
public sealed class Game023Scene() : CheckUpScene(23, Setting.Campsite, new PictureWords(level: 1, Gear))
{
    private const float SlowerIntoBackpack = 15;

    private const float PackedSize = 1.05f;
    private const float TableTop = 0.3f;
    /// <summary>
    /// Height of the feet of the things that leave the backpack in the ending.
    /// </summary>
    private const float BackRow = -0.95f;

    private static readonly Vector2 PeekingOut = new(-0.1f, 1.4f);

    /// <summary>
    /// Drawn anew at each read. Gear reads it once, while the static fields are being set up.
    /// </summary>
    private static Sprite Mug =>
        Drawn.Sprite(
            "camping mug",
            s =>
            {
                using var _ = s.At(0, 0, 0.58f);
                s.Line("M-54-34Q-104-44-98 0Q-92 40-50 34", Paints.Cobalt.Dark(0.2f), 16);
                s.Bold(Curve("M-64-68L-58 54Q-56 68-42 68H42Q56 68 58 54L64-68Z"), Paints.Cobalt, 8);
                s.Bold(Box(-70, -76, 140, 16, 8), Paints.Linen, 3);
            }
        );

    /// <summary>The far side of the backpack, so that what peeks out is in it.</summary>
    private static readonly Sprite OpenLid = Drawn.Sprite(
        "open lid of a backpack",
        s =>
        {
            s.Bold(Curve("M-84 40C-96-70-60-92 0-92S96-70 84 40Z"), Paints.Cherry, 6);
            s.Flat(Curve("M-68 40C-78-56-48-74 0-74S78-56 68 40Z"), Paints.Cherry.Dark(0.45f));
        },
        Posture.Floats
    );

    private static readonly Thing[] Gear =
    [
        Pictures.Flashlight.With(Lying(Pictures.Flashlight)),
        Pictures.Map,
        Pictures.Hat.With(Pictures.Hat.Sprite.Turned(-33, 168, 112, Posture.Lies)),
        Pictures.Camera,
        Pictures.Cup.With(Mug),
        Pictures.Spoon.With(Lying(Pictures.Spoon)),
        Pictures.Boot,
        Pictures.Apple,
    ];

    protected override Line Story => new("We are packing for a hike!", "¡Estamos empacando para una caminata!");

    public override Sprite Icon => Pictures.Backpack;

    protected override void Build(Stage stage)
    {
        var backpack = stage.DropZone(new Vector2(0, -2.55f), Pictures.Backpack, size: 3.2f);
        // The interaction manager finds this frame through OptionPart.Mark, so it must keep that
        // name and stay a part of the backpack, or nothing lights up when an option is held over
        // it.
        stage
            .Prop(Marks.Chosen(new Vector2(3.3f)), backpack.Position, parent: backpack, order: -6)
            .Named(nameof(OptionPart.Mark))
            .Hidden();
        stage.Prop(Props.Shadow(230), new Vector2(0, -4), order: -8);
        stage.Prop(OpenLid, backpack.Position + new Vector2(-0.08f, 0.95f), parent: backpack, order: -8);
        // The opening is a child of the backpack, half a unit above its origin. The controller
        // reads its position as the end of the option's flight.
        var game = stage.Controller(
            new Refresh_EE_Game_023_ChallengeController
            {
                sparkle = Fx.Sparkle.Create(),
                entryPoint = new SceneObject("Opening", backpack) { LocalPosition = new Vector2(0, 0.5f) },
                avatarFront = stage.Cast.AvatarFront.Require<Animator>(),
                zuvo = stage.Cast.Host.Owner.Require<Collider>(),
            }
        );
        // The layout leaves out its own furniture because the shelf is made separately below,
        // where the ending can fade it.
        stage.Options(
            new()
            {
                IsBare = true,
                Size = new(3, 2.4f),
                Layout = Layout.Shelf(TableTop) with { Furniture = null },
                Input = () => new Refresh_EE_Game_023_InteractionManager(),
                DropOn = [backpack],
            }
        );
        foreach (var round in stage.Rounds)
        foreach (var option in round.Options)
        {
            option.Object.Require<TransformAnimation>().multiplier = SlowerIntoBackpack;
            // The backpack is the only target in DropOn, so the first entry holds the picture to
            // show once this option is packed.
            var packed = option.Record.targetObjData[0].spriteObject!;
            packed.Reparent(backpack);
            // The offset depends on the round alone: each round moves 0.33 along the row, and odd
            // indexes sit 0.4 higher. Those also get order -7 instead of -6, which puts them
            // behind their lower neighbours but still in front of the open lid at -8.
            packed.Position += PeekingOut + new Vector2(stage.InRow(round, step: 0.33f), round.Index % 2 * 0.4f);
            (packed.Picture().Sprite, packed.Picture().Order) = (
                option.Choice.Picture.Fitted(PackedSize, PackedSize),
                -6 - round.Index % 2
            );
            // With the table gone, there is room to show what is behind.
            if (round.Index % 2 == 1)
            {
                // The move is measured from the lower edge of the picture, so things of different
                // heights stand on one line: a foot at -0.5 gives a move of -0.45, down to -0.95.
                var foot = packed.Position.Y + packed.Picture().LocalBounds.Min.Y;
                stage.Ending.Before.Move(packed, packed.Position + Vector2.UnitY * (BackRow - foot), 0.5);
            }
        }
        stage.Ending.Before.Fade(stage.Shelf(820, new Vector2(0, TableTop), order: -9), 0);
        stage.HowToPlay = new Line("Drag it into the backpack.", "Arrastra tu respuesta a la mochila.");
        // PlaceOption stops the holders at each drop, so they have to be set moving again for the
        // next question.
        stage.Every(round => round.Question.Before).Signal(game.MoveObj);
    }

    /// <summary>For what is long and slants in its picture.</summary>
    private static Sprite Lying(Thing thing) => thing.Sprite.Turned(-45, 168, 68, Posture.Lies);
}
