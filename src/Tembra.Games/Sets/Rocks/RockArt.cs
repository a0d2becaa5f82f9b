namespace Tembra.Games.Sets.Rocks;

/// <summary>How a monster eats a rock.</summary>
public static class RockArt
{
    public static readonly AnimationClip Chewing = new AnimationClip("correct", 1.3f).Stretch(
        "",
        (0, 1, 1),
        (0.5f, 0.96f, 1.06f),
        (0.7f, 1.1f, 0.92f),
        (0.9f, 1, 1),
        (1.1f, 1.08f, 0.94f),
        (1.3f, 1, 1)
    );

    private static readonly AnimationClip Flying = new AnimationClip("crumble", 0.3f, ClipEnd.Loop).Scale(
        "",
        (0, 0.3f),
        (0.3f, 1.3f)
    );

    /// <summary>Chips that fly from a mouth for as long as they are shown.</summary>
    public static SceneObject Crumbs(this Stage stage, Vector2 mouth, float scale = 1) =>
        stage.Prop(Mounting.Resized(OutdoorArt.StoneChips, scale), mouth, order: 20).Animated(Flying).Hidden();
}
