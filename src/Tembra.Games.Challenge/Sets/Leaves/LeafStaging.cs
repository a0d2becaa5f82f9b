/*
 * Builds a leaf and a letter option at each given place and lets the stage deal the choices onto
 * the letters.
 */
namespace Tembra.Games.Challenge.Sets.Leaves;

/// <summary>For the games whose letters sit on leaves.</summary>
public static class LeafStaging
{
    /// <summary>Deals the letters onto a leaf at each place.</summary>
    public static (SceneObject Leaf, SceneObject Letter)[] LettersOnLeaves(
        this Stage stage,
        Sprite picture,
        float letterHeight,
        params Vector2[] places
    )
    {
        var pairs = Array.ConvertAll(
            places,
            place =>
            {
                // Leaf and letter share this parent, so one swaying motion carries both and the
                // letter stays on its leaf.
                var spot = new SceneObject("Leaf place", stage.Play) { Position = place }.Animated(Motions.Sway);
                var leaf = stage.Prop(picture, place, parent: spot).Unseen();
                var letter = stage.Prop(picture, place, parent: spot).Unseen().AsOption().Hidden();
                return (Leaf: leaf, Letter: letter);
            }
        );
        // Pairs keep the order of places. A letter height of 1 fits each choice into a 2 by 1
        // area.
        stage.DealsOnto(
            [.. pairs.Select(pair => pair.Letter)],
            choice => choice.Picture.Fitted(2 * letterHeight, letterHeight)
        );
        return pairs;
    }
}
