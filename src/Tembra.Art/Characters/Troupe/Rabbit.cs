/*
 * Paints a rabbit from the parts that Animal leaves open. Body dresses the torso in layers, so its
 * calls must stay in order: fur, cloth, straps, buttons, hem.
 */
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Art.Characters.Troupe;

/// <summary>A white rabbit in a coral pinafore.</summary>
internal sealed class Rabbit() : Animal(0xF1EBF7, 0xFFFFFF)
{
    private static readonly Ink Cloth = 0xFF7F6B;

    public override Ink Iris => 0xC2527E;

    public override void Tail(Sketch s) => s.Bold(Puffs(-48, -58, 14, -56, -48, 11, -40, -46, 10), Ink.White, 4);

    public override void Body(Sketch s)
    {
        s.Bold(Torso, Fur);
        // The bodice is cut to the torso, but the skirt is added after the cut, so it can flare
        // out to x = 60 on both sides.
        s.Bold((Torso & Box(-70, -92, 140, 90)) + Curve("M-46-70Q-58-44-60-34Q0-18 60-34Q58-44 46-70Z"), Cloth, 6);
        s.Line("M-22-92L-28-130M26-92L30-130", Cloth, 9);
        s.Flat(Puffs(-20, -88, 4.5f, 26, -88, 4.5f), Ink.White);
        s.Line("M-54-38Q0-24 54-38", Cloth.Light(0.5f), 4);
    }

    public override void Ear(Sketch s)
    {
        s.Bold(Curve("M20-226C10-262 22-318 42-320C62-318 62-262 48-220Z"), Fur, 5);
        s.Flat(Curve("M28-232C22-264 30-306 41-308C52-302 52-262 43-230Z"), 0xFFB0C4);
    }

    public override void Head(Sketch s)
    {
        s.Bold(Skull, Fur, 7);
        // The white muzzle is centred on Gaze, so it shifts with the look, and it must follow the
        // skull or be hidden by it.
        s.Flat(Oval(Gaze, -150, 31, 19), Ink.White);
        Cheeks(s, -160, 48);
    }

    public override void Snout(Sketch s)
    {
        s.Flat(Curve("M-8-168Q0-173 8-168Q8-162 0-159Q-8-162-8-168Z"), 0xE8618C);
        s.Flat(Tube("M40-160L62-164M40-153L62-151", 2.4f).Paired, Fur.Dark(0.35f));
    }
}
