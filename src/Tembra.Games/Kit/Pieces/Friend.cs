/*
 * Builds a child from layered props at one point on the ground: a shadow as parent, an armless
 * body over it, and two pairs of arms in front. Mia and Leo differ only in name and outfit. Every
 * sprite is made once in Create, so later changes only swap the body's sprite or switch which arms
 * are active. Face and hands change independently of each other.
 */
using Tembra.Art.Children;
using Tembra.Art.Sketching;

namespace Tembra.Games.Kit.Pieces;

/// <summary>A child who is given things: a figure that can laugh, and arms that hang down or reach out.</summary>
public sealed class Friend : Component
{
    private const float Height = 3.5f;
    private const float ReachingOut = 70;
    private static readonly Vector2 Size = new(2, 4);

    public required SpriteRenderer Face { get; init; }
    public required Sprite NormalSprite { get; init; }
    public required Sprite SmileSprite { get; init; }
    public required SceneObject EmptyHands { get; init; }
    public required SceneObject HoldingHands { get; init; }

    public static Friend Mia(Stage stage, Vector2 feet) => Create(stage, "Mia", feet, Playmates.Mia);

    public static Friend Leo(Stage stage, Vector2 feet) => Create(stage, "Leo", feet, Playmates.Leo);

    public void SwapFace(bool smiles) => Face.Sprite = smiles ? SmileSprite : NormalSprite;

    public void SwapHands() => (EmptyHands.Active, HoldingHands.Active) = (false, true);

    public void ResetHands() => (EmptyHands.Active, HoldingHands.Active) = (true, false);

    private static Friend Create(Stage stage, string name, Vector2 feet, Outfit look)
    {
        var body = stage.Prop(Drawn.Sprite($"{name}'s shadow", s => s.Shadow(0, 0, 76)), feet, order: -7);
        body.Name = name;
        // Centred 2 units above the feet and 4 high, so it runs from the ground up, 1 unit to
        // either side. It takes no pointer.
        body.Add(BoxCollider.Over(Bounds.Around(Vector2.UnitY * Size.Y / 2, Size))).TakesPointer = false;

        var normal = Sized(ChildPortrait.Armless(look, laughs: false));
        return body.Add(
            new Friend
            {
                Face = stage.Prop(normal, feet, parent: body, order: -6).Picture(),
                NormalSprite = normal,
                SmileSprite = Sized(ChildPortrait.Armless(look, laughs: true)),
                EmptyHands = Hands(lifted: 0),
                HoldingHands = Hands(ReachingOut).Hidden(),
            }
        );

        // Both pairs share place and order, so just one may be active at a time; the reaching pair
        // starts hidden.
        SceneObject Hands(float lifted) =>
            stage.Prop(Sized(ChildPortrait.Arms(look, lifted)), feet, parent: body, order: -5);
    }

    private static Sprite Sized(Sprite figure) => figure.Fitted(Height, Height);
}
