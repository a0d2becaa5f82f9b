/*
 * Runs a first-sounds game whose right answers are loaded onto a raft. Water is the one anchor:
 * pool, raft, ripples, beaver and the landing place are all set relative to it, so moving it moves
 * the whole group. The delivery is made before the controller, which takes its Load, and is told
 * where to land things once the raft is in place. A right answer sets off the splash, the ripples
 * and the beaver's hop.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Guided.Game294;

/// <summary>
/// Below the waterfall, the child finds what starts with a sound, and it drops onto the beaver's raft.
/// </summary>
public sealed class Game294Scene() : GuidedScene(294, Setting.Waterfall, new FirstSounds(level: 2))
{
    private static readonly Vector2 Water = new(0, -2.9f);

    private static readonly Sprite Pool = Drawn.Sprite("pool of a raft", s => s.Pool(0, 0, 398, 67, Paints.Water));

    private static readonly Sprite Raft = Drawn.Sprite(
        "raft of logs",
        s =>
        {
            // The back log is drawn first, the darker front log over its lower edge, and the ropes
            // last so that they cross both.
            s.Bold(Box(-320, -34, 640, 30, 15), new Ink(Palette.Wood), 5);
            s.Bold(Box(-330, -12, 660, 32, 16), new Ink(Palette.Wood).Dark(0.12f), 6);
            s.Line("M-270-34V20M270-34V20", new Ink(Palette.Brown), 7);
        }
    );

    protected override Line Story => new("The beaver is loading his raft!", "¡El castor está cargando su balsa!");

    protected override void Build(Stage stage)
    {
        var delivery = new Delivery(stage);
        var game = stage.Controller(new GP_Game_294ChallengeController { birdOption = delivery.Load });
        stage.Options(
            new()
            {
                On = Holders.Bubble,
                Layout = Layout.Arc(y: 1.3f, rise: 0.9f),
                Motion = Motions.Bob,
                Children = OptionStyle.Cards,
            }
        );
        // Pool at -10, ripples at -9 and raft at -8: the ripples must be seen on the water but
        // under the logs.
        stage.Prop(Pool, Water, order: -10);
        stage.Prop(Raft, Water, order: -8);
        // The emitter's layer is set along with its order, because an order only counts among
        // things in the same layer. It lies at y -2.9 - 0.1 = -3.
        var ripples = Fx.WaterRipple.At(Water - Vector2.UnitY * 0.1f);
        (ripples.SortingLayer, ripples.Order) = (SortingLayer.Default, -9);
        // Stands at (3.2, -2.1), at the right end of the raft. The landing place below is shifted
        // to x -0.7, which leaves the beaver room.
        var beaver = stage.Prop(Pictures.Beaver, Water + new Vector2(3.2f, 0.8f), size: 1.35f);
        stage.Intro.After.Signal(game.SwitchMouthResolver);
        delivery.Onto(Water + new Vector2(-0.7f, 0.75f), step: 1.3f);
        // The emitter is played through a signal, since it is started by a method of its own and
        // not by a step of the chain.
        stage
            .Every(round => round.Correct.After)
            .Sound(Sounds.Splash)
            .Signal(ripples.Play, "the water ripples")
            .Play(beaver, Motions.Hop);
    }
}
