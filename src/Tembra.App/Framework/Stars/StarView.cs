/*
 * Assembles the scene objects that StarProgressionManager drives. Wipe gives a scene the wipe
 * alone; WipeAndStars adds the hidden golden star and a header, whose StarSetInstantiator builds
 * the star set only when it starts and then tells the manager. The parts find each other by tag
 * and are layered by the order constants, so both must stay in step with the manager, FlyingStar
 * and StarSet.
 */
using Tembra.Art.Effects;
using Tembra.Art.Things;

namespace Tembra.App.Framework.Stars;

/// <summary>Builds the wipe, the flying star and the star set.</summary>
internal static class StarView
{
    // Within the interface layer, and under its controls.
    public const int CornerOrder = -30;
    /// <summary>
    /// Above CornerOrder, so that the closing disc covers the star set in its corner.
    /// </summary>
    public const int WipeOrder = -20;
    /// <summary>
    /// StarSet.TakeCentreStage switches to this order, which lifts the set in front of the disc.
    /// </summary>
    public const int CentreStageOrder = -15;
    /// <summary>
    /// In front of the set, so the star stays visible while it flies into its slot; its trail and
    /// sparkle use one less, -11, still above the set.
    /// </summary>
    public const int StarOrder = -10;

    private const float SlotSize = 0.56f;
    private const float SlotSpacing = 0.6f;
    private const float PortraitSize = 0.6f;
    private const float StarSize = 3.6f;

    private static readonly Vector2 Corner = new(-4.95f, 4.35f);
    /// <summary>
    /// With the spacing of 0.6, the slots sit at x = -0.28, 0.32 and 0.92, leaving 0.04 between
    /// stars.
    /// </summary>
    private static readonly Vector2 FirstSlot = new(-0.28f, 0);
    private static readonly Vector2 Portrait = new(-0.95f, 0);
    private static readonly Vector2 BelowTheScreen = new(0, -8);

    public static StarProgressionManager Wipe()
    {
        var root = new SceneObject("Star Progression") { ScreenSpace = true };
        var wipe = new CircleWipe
        {
            spaceBG = StarArt.NightSky,
            SortingLayer = SortingLayer.UI,
            Order = WipeOrder,
        };
        return root.Add(new StarProgressionManager { blackMask = new SceneObject("Wipe", root).Add(wipe) });
    }

    public static StarProgressionManager WipeAndStars()
    {
        var manager = Wipe();
        manager.GoldenStarObject = GoldenStar(manager.Owner);
        // The tag makes the manager's OnStart leave the wipe closed to the instantiator's
        // announcement, which comes after the set exists.
        new SceneObject("Header", manager.Owner) { Tag = GameTags.HeaderPanel }.Add(
            new StarSetInstantiator { starSet = header => SceneObject.Build(() => Set(header)) }
        );
        return manager;
    }

    private static FlyingStar GoldenStar(SceneObject parent)
    {
        // A sibling of the star, not its child, so it does not follow the star's flight or
        // shrinking.
        var sparkle = Fx.Sparkle.Create(parent);
        (sparkle.SortingLayer, sparkle.Order, sparkle.Owner.Scale) = (
            SortingLayer.UI,
            StarOrder - 1,
            new Vector2(2.2f)
        );
        // Stays inactive here until FlyingStar.Rise activates it and moves it up.
        var star = new SceneObject("Golden Star", parent) { Active = false, Position = BelowTheScreen };
        star.Add(
            new SpriteRenderer
            {
                Sprite = Controls.GoldStar.Fitted(StarSize, StarSize),
                SortingLayer = SortingLayer.UI,
                Order = StarOrder,
            }
        );
        // Starts 3.6 / 3 = 1.2 wide; FlyInto narrows it on the way to the slot.
        var trail = Fx.AddTrail(star);
        (trail.SortingLayer, trail.Order, trail.Width) = (SortingLayer.UI, StarOrder - 1, StarSize / 3);
        return star.Add(new FlyingStar { particleSystemObj = sparkle });
    }

    private static StarSet Set(SceneObject parent)
    {
        // SetStarSetAtStart looks the set up by this tag; without it no star would be shown as
        // won.
        var set = new SceneObject("Star Set", parent) { Tag = GameTags.StarSet, Position = Corner };
        set.Add(new SortingGroup { SortingLayer = SortingLayer.UI, Order = CornerOrder });
        set.Add(new SpriteRenderer { Sprite = StarArt.Plate });

        var window = new SceneObject("Portrait", set) { LocalPosition = Portrait };
        window.Add(
            new Mask { Area = Bounds.Around(default, new Vector2(PortraitSize)), CornerRadius = PortraitSize / 2 }
        );
        // Remains when there is no photo; its width is also the window size to which
        // StarSetUIController fits one.
        var face = new SpriteRenderer { Sprite = ((Sprite)Pictures.HappyFace).Fitted(PortraitSize, PortraitSize) };
        set.Add(new StarSetUIController { childImg = new SceneObject("Child", window).Add(face) });

        return set.Add(
            new StarSet
            {
                gameStarContainer =
                [
                    .. Enumerable.Range(0, StarProgressionManager.totalStarsCount).Select(index => Slot(set, index)),
                ],
                goldenStarTexture = Controls.GoldStar.Fitted(SlotSize, SlotSize),
            }
        );
    }

    private static SpriteRenderer Slot(SceneObject set, int index)
    {
        var slot = new SceneObject($"Star {index + 1}", set)
        {
            LocalPosition = FirstSlot + new Vector2(index * SlotSpacing, 0),
        };
        // StarSet.Cheer plays this emitter, which it looks for among the slot's children.
        Fx.Sparkle.InFront.Create(slot).Owner.Scale = new Vector2(0.3f);
        return slot.Add(new SpriteRenderer { Sprite = Controls.EmptyStar.Fitted(SlotSize, SlotSize) });
    }
}
