/*
 * Builds the gopher's burrow from sketched sprites and gives it its animations. Dig stacks hole,
 * body and rim, masks the body to the area above ground, and puts the collider, animator and
 * manager on the hole object. The clips are keyed by the manager's constants, and the manager
 * plays them by those names. Dig returns the manager so that the scene can hide the gopher and
 * bring it back.
 */
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;
using static Tembra.Games.Challenge.Game510.GopherManager_Game_510;

namespace Tembra.Games.Challenge.Game510;

/// <summary>Draws the gopher and the hole that it lives in.</summary>
internal static class GopherHole
{
    /// <summary>
    /// The body's resting height relative to its parent; the clips move it between this and 0.
    /// </summary>
    private const float Depth = -1.9f;
    /// <summary>
    /// The path from the hole, which carries the animator, down to the body. It must match the
    /// names "ground" and "body" given in Dig, or the clips lose their target.
    /// </summary>
    private const string Body = "ground/body";

    private static readonly Ink Fur = 0xC08A52;
    private static readonly Ink Earth = 0x935B33;
    private static readonly Sprite Calm = Gopher(isFunny: false);
    private static readonly Sprite Funny = Gopher(isFunny: true);
    private static readonly Sprite Hole = Drawn.Sprite(
        "gopher hole",
        s => s.Bold(Oval(0, 0, 78, 20), Earth.Dark(0.55f), 0)
    );

    private static readonly Sprite Rim = Drawn.Sprite(
        "rim of a gopher hole",
        s => s.Bold(Puffs(-76, 8, 14, -52, 14, 17, -20, 17, 18, 16, 17, 18, 50, 14, 17, 76, 8, 14), Earth, 5)
    );

    /// <summary>
    /// Up rises by 0.4 s, stays until 2.5 s and is down again by 2.9 s, just inside the 3 s after
    /// which the manager replays it. It also sets the calm sprite, without which the funny face
    /// would stay on after a tap.
    /// </summary>
    private static readonly AnimationSet Moves = new AnimationSet().With(
        new AnimationClip(Up, PopUpTime, ClipEnd.Hold)
            .Move(Body, (0, 0, Depth), (0.4f, 0, 0), (2.5f, 0, 0), (2.9f, 0, Depth))
            .Frames(Body, (0, Calm)),
        new AnimationClip(Down, 0.35f, ClipEnd.Hold).Move(Body, (0, 0, Depth)),
        new AnimationClip(FunnyFace, 0.5f, ClipEnd.Loop)
            .Rotate(Body, (0, -6), (0.25f, 6), (0.5f, -6))
            .Frames(Body, (0, Funny))
    );

    public static GopherManager_Game_510 Dig(Stage stage, Vector2 at)
    {
        var hole = stage.Prop(Hole, at, parent: new SceneObject("Burrow"), order: 20);
        // Serves as both mask and tap area, so the part of the gopher that can be seen and the
        // part that can be tapped agree. Its lower edge is at -0.15.
        var aboveGround = new Bounds(new(-1, -0.15f), new(1, 1.7f));
        var ground = new SceneObject("ground", hole);
        ground.Add(new Mask { Area = aboveGround });
        stage.Prop(Calm, at, parent: ground, order: 21).Name = "body";
        stage.Prop(Rim, at, parent: hole, order: 22);
        hole.Add(BoxCollider.Over(aboveGround));
        // The manager requires an Animator and a Collider on its own object, so all three belong
        // on the hole.
        hole.Add(new Animator { States = Moves, BlendTime = 0.35f });
        return hole.Add(new GopherManager_Game_510 { funnySFX = Sounds.Squeak });
    }

    private static Sprite Gopher(bool isFunny) =>
        Drawn.Sprite(
            isFunny ? "gopher pulling a face" : "gopher",
            s =>
            {
                s.Bold(Disc(38, -108, 13).Paired, Fur.Dark(0.15f), 2);
                s.Bold(Arch(0, 30, 100, 152), Fur, 7);
                s.Flat(Oval(0, 6, 30, 30), Fur.Light(0.55f));
                // Drawn before the white box, which therefore lies over its upper end.
                if (isFunny)
                    s.Bold(Box(-11, -56, 22, 36, 11), new Ink(Palette.Pink), 2);
                s.Bold(Box(-9, -58, 18, 18, 3), Ink.White, 0);
                s.Flat(Oval(14, -62, 19, 13).Paired, Fur.Light(0.6f));
                s.Flat(Oval(0, -72, 9, 6), Ink.Dusk);
                s.Flat(Disc(21, -90, isFunny ? 15 : 9).Paired, Ink.White);
                // For the funny face the dark discs move inwards, from 20 to 13, within white ones
                // that grow from 9 to 15.
                s.Flat(Disc(isFunny ? 13 : 20, -89, 6).Paired, Ink.Dusk);
                s.Bold(Oval(32, -18, 13, 9).Paired, Fur.Dark(0.15f), 2);
            }
        );
}
