/*
 * Joins a name to a Figure's drawings and builds from them a figure on a Rig. Create sets up the
 * joints, wears each piece on its joint and then adds eyes and mouth. The constructor is private,
 * so the static instances here are the only characters. Pieces and face are made at the first
 * Create and kept, so later figures of that character share them.
 */
using Tembra.Art.Characters.Cast;
using Tembra.Art.Sketching;

namespace Tembra.Art.Characters;

/// <summary>One of the friends who host the worlds and the games.</summary>
public sealed class Character
{
    public static readonly Character Zuvo = new("Zuvo", new Zuvo());
    public static readonly Character Sovi = new("Sovi", new Sovi());
    public static readonly Character Borro = new("Borro", new Borro());
    public static readonly Character Tazlo = new("Tazlo", new Tazlo());
    public static readonly Character Qaro = new("Qaro", new Qaro());
    public static readonly Character DrPlimbo = new("Dr Plimbo", new DrPlimbo());
    public static readonly Character Wrenli = new("Wrenli", new Wrenli());

    /// <summary>
    /// Must stay below the characters: static initialisers run in textual order, and placed above
    /// them the list would hold nulls.
    /// </summary>
    public static readonly IReadOnlyList<Character> All = [Zuvo, Sovi, Borro, Tazlo, Qaro, DrPlimbo, Wrenli];

    /// <summary>Hats and the like are worn with this order.</summary>
    public const int OutermostOrder = 20;

    private const int FaceOrder = 6;

    private readonly Figure figure;
    private (Joint Joint, Joint? Twin, Sprite Sprite, int Order)[]? pieces;
    private SpriteLibrary? face;

    private Character(string name, Figure figure) => (Name, this.figure) = (name, figure);

    public string Name { get; }

    /// <summary>From its feet to where somebody small can sit on its head.</summary>
    public float SeatHeight => -figure.SeatLevel / Screen.PixelsPerUnit;

    /// <summary>The whole figure, idling and blinking, on a new object that bears its name.</summary>
    public Rig Create(SceneObject? parent = null) =>
        SceneObject.Build(() =>
        {
            var rig = Rig.Create(Name, parent);
            foreach (var (joint, twin, sprite, order) in pieces ??= DrawPieces())
            {
                rig.Wear(joint, sprite, order);
                // Flipping goes about the pivot between the feet, so a leg drawn at x 22 appears
                // at -22, where the left joint turns.
                if (twin is not null)
                    rig.Wear(twin, sprite, order, mirrored: true);
            }
            rig.AddFace(face ??= Face.Library(figure.Iris), figure.EyeLevel, figure.MouthLevel, FaceOrder);
            return rig;
        });

    public override string ToString() => Name;

    /// <summary>
    /// The number, not the place in the list, decides what covers what: ears at 3 go behind the
    /// head at 5, eyes and mouth at 6 behind the snout at 7. The snout hangs on the face joint and
    /// so follows Rig.LookAt with them.
    /// </summary>
    private (Joint, Joint?, Sprite, int)[] DrawPieces() =>
        [
            (Joint.Tail, null, Drawn.Sprite("Tail", figure.Tail), 0),
            (Joint.RightLeg, Joint.LeftLeg, Drawn.Sprite("Leg", figure.Leg), 1),
            (Joint.Body, null, Drawn.Sprite("Body", figure.Body), 2),
            (Joint.RightArm, Joint.LeftArm, Drawn.Sprite("Arm", figure.Arm), 4),
            (Joint.RightEar, Joint.LeftEar, Drawn.Sprite("Ear", figure.Ear), 3),
            (Joint.Head, null, Drawn.Sprite("Head", figure.Head), 5),
            (Joint.Face, null, Drawn.Sprite("Snout", s => s.Put(figure.Snout, Figure.Gaze, 0)), FaceOrder + 1),
        ];
}
