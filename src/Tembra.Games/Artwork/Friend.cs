/*
 * Builds a child figure out of layered sprites and switches its look during play. Create draws a
 * body and hangs one face and two pairs of hands on it as its children, then adds the component
 * that holds references to them. Afterwards the face changes by exchanging the sprite on a single
 * renderer, while the hands change by showing one object and hiding the other. It starts unsmiling
 * and empty-handed.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;
using Features = Tembra.Art.Characters.Face;

namespace Tembra.Games.Artwork;

/// <summary>A child who is given things: a body, a face that can smile, and hands that hang down or hold something.</summary>
public sealed class Friend : Component
{
    private static readonly Vector2 Size = new(2, 4);

    public required SpriteRenderer Face { get; init; }
    public required Sprite NormalSprite { get; init; }
    public required Sprite SmileSprite { get; init; }
    public required SceneObject EmptyHands { get; init; }
    public required SceneObject HoldingHands { get; init; }

    public static Friend Create(Stage stage, string name, Vector2 feet, Ink skin, Ink hair, Ink shirt, bool hasPuffs)
    {
        var body = stage.Prop(Drawn.Sprite(name, s => Body(s, skin, shirt)), feet, order: -6);
        // The box is 2 wide and runs from the feet up to 4, because its centre lies half the
        // height above them. It does not take the pointer.
        body.Add(BoxCollider.Over(Bounds.Around(Vector2.UnitY * Size.Y / 2, Size))).TakesPointer = false;
        Sprite Head(bool smiles) =>
            Drawn.Sprite($"{name} {(smiles ? "smiling" : "waiting")}", s => DrawHead(s, skin, hair, hasPuffs, smiles));
        // Order -7 puts the arms behind the body at -6, so the shirt covers the shoulder ends; the
        // face at -5 lies in front.
        SceneObject Hands(string pose, string arm) =>
            stage.Prop(
                Drawn.Sprite($"{name}'s {pose} hands", s => s.Bold(Tube(arm, 20).Paired, skin, 3)),
                feet,
                parent: body,
                order: -7
            );

        var normal = Head(smiles: false);
        return body.Add(
            new Friend
            {
                Face = stage.Prop(normal, feet, parent: body, order: -5).Picture(),
                NormalSprite = normal,
                SmileSprite = Head(smiles: true),
                EmptyHands = Hands("empty", "M44-170Q70-140 68-96"),
                HoldingHands = Hands("holding", "M44-168Q72-128 112-138").Hidden(),
            }
        );
    }

    public void SwapFace(bool smiles) => Face.Sprite = smiles ? SmileSprite : NormalSprite;

    /// <summary>
    /// This is no toggle: a second call changes nothing, and only ResetHands brings the empty hands
    /// back.
    /// </summary>
    public void SwapHands() => (EmptyHands.Active, HoldingHands.Active) = (false, true);

    public void ResetHands() => (EmptyHands.Active, HoldingHands.Active) = (true, false);

    private static void Body(Sketch s, Ink skin, Ink shirt)
    {
        // Later shapes cover earlier ones. The shirt comes last and spans -188 to -84, hiding the
        // leg tops at -100 and the lower end of the neck.
        s.Shadow(0, 0, 76);
        s.Bold(Box(4, -100, 36, 88, 8).Paired, Paints.Steel, 4);
        s.Bold(Oval(26, -10, 26, 13).Paired, Paints.Cherry, 3);
        s.Flat(Box(-14, -206, 28, 30), skin.Dark());
        s.Bold(Box(-46, -188, 92, 104, 18) + Tube("M36-172L54-154", 28).Paired, shirt, 7);
    }

    private static void DrawHead(Sketch s, Ink skin, Ink hair, bool hasPuffs, bool smiles)
    {
        // Puffs go first so that the head covers their inner edge.
        if (hasPuffs)
            s.Bold(Disc(62, -278, 28).Paired, hair, 4);
        s.Bold(Oval(0, -250, 60, 56) + Disc(59, -244, 11).Paired, skin, 5);
        s.Bold(Curve("M-61-254C-70-326 70-326 61-254Q36-262 22-280Q-14-260-61-254Z"), hair, 4);
        s.Flat(Oval(44, -222, 9, 6).Paired, Paints.Rose.Alpha(0.5f));
        s.Put(face => Features.OpenEyes(face, Paints.Bark), 0, -241);
        // First throws if no mouth bears the label.
        s.Put(Features.Mouths.First(mouth => mouth.Label == (smiles ? "Ha" : "Closed")).Draw, 0, -217);
    }
}
