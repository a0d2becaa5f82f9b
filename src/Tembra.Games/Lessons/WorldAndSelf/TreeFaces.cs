using Tembra.Art.Sketching;
using Tembra.Art.Speech;
using Tembra.Art.Things;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Lessons.WorldAndSelf;

/// <summary>The child reads the eyes and mouth of a tree, and finds the face that feels the same.</summary>
public sealed class TreeFaces(int level) : Lesson(Strand.Community, level)
{
    private static readonly Mood[] Moods =
    [
        new(
            Pictures.HappyFace,
            new("happy", "feliz"),
            "M20-52Q38-64 56-52",
            11,
            Curve("M-42 22Q0 30 42 22Q36 66 0 66T-42 22Z")
        ),
        new(Pictures.SadFace, new("sad", "triste"), "M18-60Q40-56 58-42", 11, Tube("M-34 56Q0 20 34 56", 11)),
        new(Pictures.AngryFace, new("angry", "enojado"), "M12-34L58-58", 10, Tube("M-34 48Q0 34 34 48", 13)),
        new(Pictures.SurprisedFace, new("surprised", "sorprendido"), "M20-60Q38-80 58-60", 17, Oval(0, 46, 21, 27)),
        new(Pictures.SleepyFace, new("sleepy", "con sueño"), "M20-46Q38-50 56-44", 3, Oval(0, 44, 12, 9)),
    ];

    public override Line Title => new("Reading faces", "Leer las caras");
    public override Line Invitation => new("Let's talk about feelings!", "¡Vamos a hablar de las emociones!");

    protected override Round MakeRound(Dealer dealer)
    {
        var mood = Moods[(dealer.Index + Level - 1) % Moods.Length];
        return new()
        {
            Question = new(
                "How does the tree feel? Find the face that feels the same.",
                "¿Cómo se siente el árbol? Busca la cara que se siente igual."
            ),
            Hint = new("Look at its eyes and its mouth.", "Mira sus ojos y su boca."),
            Explanation = new($"The tree is {mood.Name.English}.", $"El árbol está {mood.Name.Spanish}."),
            Reminder = new($"The tree looks {mood.Name.English}.", $"El árbol se ve {mood.Name.Spanish}."),
            Shown = [Composed.Drawn($"{mood.Name.English} tree face", 180, 180, mood.Draw)],
            Right = [Choices.Of(mood.Face)],
            Wrong = Choices.Of(dealer.Some(Moods.Except([mood])).Select(other => other.Face)),
        };
    }

    /// <param name="Brow">The path of the right eyebrow.</param>
    /// <param name="EyeOpening">Half the height of an eye, in pixels.</param>
    private sealed record Mood(Thing Face, Line Name, string Brow, float EyeOpening, Form Mouth)
    {
        public void Draw(Sketch s)
        {
            s.Flat(Oval(38, -20, 19, EyeOpening * 1.6f).Paired, Ink.White);
            s.Flat(Oval(38, -20, EyeOpening < 5 ? 20 : 10, Math.Min(EyeOpening + 2, 11)).Paired, Ink.Dusk);
            s.Flat(Tube(Brow, 9).Paired + Mouth, Ink.Dusk);
        }
    }
}
