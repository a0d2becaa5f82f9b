/*
 * Builds the ice for two kinds of games. UnderIce stages the options, lays one animated cover over
 * each place and shares it among all rounds, as IceCoverController expects. LandOutOfIce serves
 * the blocks of IceBlockSet, which signals it once a round is solved. The covers act only through
 * the clips in Cover, which the controller triggers by name.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Sets.Ice;

/// <summary>Freezes a game's answers into blocks of ice.</summary>
public static class IceStaging
{
    /// <summary>
    /// Freeze gives this name to the child that the clips show and hide, so both must use the same
    /// one.
    /// </summary>
    private const string Cracks = "Cracks";
    private const double LandingTime = 0.25;

    private static readonly Sprite Frost = Composed.Drawn(
        "frost on a block",
        200,
        200,
        s =>
        {
            s.Flat(Box(-88, -84, 176, 170, 22), Ink.White.Alpha(0.2f));
            s.Line("M46 68L72 42", Ink.White.Alpha(0.8f), 7);
            s.Bold(
                Box(-70, -94, 162, 22, 11) + Puffs(-52, -74, 14, -22, -70, 20, 12, -75, 13, 44, -69, 21, 76, -74, 14),
                Ink.White,
                4
            );
        }
    );

    private static readonly Sprite CrackLines = Composed.Drawn(
        "cracks in a block",
        200,
        200,
        s =>
            s.Line(
                "M-10-76L8-40L-16-8L12 28L-6 80M8-40L48-30L80-52M-16-8L-52 8L-82-4M12 28L50 40L70 72",
                Paints.Cobalt,
                5
            )
    );

    /// <summary>
    /// The blast takes 0.4 seconds, half of the 0.8 that IceCoverController waits after triggering
    /// it. Renaming a clip here means changing the triggers there.
    /// </summary>
    private static readonly AnimationSet Cover = new AnimationSet().With(
        new AnimationClip("Ice_Crack", 0.3f, ClipEnd.Hold)
            .Show(Cracks, (0, true))
            .Rotate("", (0, 0), (0.1f, 3), (0.3f, 0)),
        new AnimationClip("Ice_Blast", 0.4f, ClipEnd.Hold).Scale("", (0, 1), (0.4f, 1.7f)).Fade("", (0, 1), (0.4f, 0)),
        new AnimationClip("Ideal", 0.1f).Show(Cracks, (0, false))
    );

    /// <summary>Offers the options as an <see cref="IceCoverController"/> expects them.</summary>
    public static void UnderIce(this Stage stage, OptionStyle style)
    {
        // A holder chosen by the caller is kept, while its list of children is always replaced.
        stage.Options(style with { On = style.On ?? Holders.IceBlock, Children = [OptionPart.Picture] });
        foreach (var (place, option) in stage.Rounds[0].Options.Index())
        {
            var ice = new TargetObjData
            {
                targetObject = Freeze(stage, option),
                spriteObject = RainbowPoof.Over(stage, option),
            };
            // Places are matched by index, so each round needs an option at every place that the
            // first round has.
            foreach (var round in stage.Rounds)
                round.Options[place].Record.targetObjData = [ice];
        }
    }

    /// <summary>
    /// Out of the ice, a thing comes down to the ground on which the block lay, and has a shadow of its own width.
    /// </summary>
    public static void LandOutOfIce(this StagedOption option)
    {
        var (place, look) = (option.Object.Parent!, option.Look!);
        place.Get<GroundShadow>()?.Picture = look.Bare;
        // With the picture's lowest paint at -0.5 and the block's at -0.9, drop is 0.4. The place
        // moves to 0.4 below home, where the picture's lower edge is level with that of the block.
        var drop = look.Bare.PaintedBounds.Min.Y - look.Holder!.PaintedBounds.Min.Y;
        place.MoveTo(option.Home - drop * Vector2.UnitY, LandingTime);
    }

    private static SceneObject Freeze(Stage stage, StagedOption option)
    {
        var (holder, size) = (option.Object.Parent!, option.Look!.Whole.Size.X);
        // The frost is as wide as the whole look of the option. The cracks are its child, one
        // order higher, so they lie on top of it.
        var cover = stage.Prop(Frost, holder.Position, size, holder, order: 30);
        stage.Prop(CrackLines, holder.Position, size, cover, order: 31).Hidden().Name = Cracks;
        // Both start out transparent, and the cover then takes the picture as the leader of its
        // fading.
        cover.Opacity = option.Object.Picture().Alpha = 0;
        cover.Add(new FadesWith { Leader = option.Object.Picture() });
        cover.Add(new Animator { States = Cover });
        return cover;
    }
}
