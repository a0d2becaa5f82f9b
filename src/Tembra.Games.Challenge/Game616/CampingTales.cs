/*
 * Holds the texts of two short stories and builds the question round for each. The rounds reuse
 * the story lines as hints, reminders and explanations, so a changed story must still agree with
 * the right and wrong pictures.
 */
using Tembra.Art.Stories;

namespace Tembra.Games.Challenge.Game616;

/// <summary>The two stories about Fox that open and close the book.</summary>
internal static class CampingTales
{
    public static readonly Line Packing = new(
        "Fox went camping. She packed a tent and a flashlight.",
        "Zorro se fue a acampar. Llevó una casa de campaña y una linterna."
    );

    /// <summary>
    /// The order carries the answer: the question asks what came right after the deer, and
    /// WhatSheSaw takes Walk[1] as its explanation. The scene also places and reads the lines by
    /// index.
    /// </summary>
    public static readonly Line[] Walk =
    [
        new("First, Fox saw a deer.", "Primero, Zorro vio un venado."),
        new("Next, she saw a frog.", "Luego vio una rana."),
        new("Last, she saw an owl.", "Al final vio un búho."),
    ];

    private static readonly Tableau Camping = new(Setting.Hills, new Role(Pictures.Fox));

    private static readonly Line Again = new("Listen again.", "Escucha otra vez.");

    /// <summary>
    /// Each read builds a new round. Two right and two wrong pictures fill the scene's four places.
    /// </summary>
    public static Round WhatShePacked =>
        new()
        {
            Question = new("What did Fox pack? Find two things.", "¿Qué llevó Zorro? Busca dos cosas."),
            Hint = Again + Packing,
            Reminder = Again + Packing,
            Explanation = Packing,
            Shown = [Camping],
            Answered = new Tableau(
                Setting.Hills,
                new(Pictures.Fox, Deed.Holds, Pictures.Flashlight),
                new(Pictures.Tent, Deed.Towers)
            ),
            Right = Choices.Of([Pictures.Tent, Pictures.Flashlight]),
            Wrong = Choices.Of([Pictures.Kite, Pictures.Drum]),
        };

    /// <summary>
    /// The reminder repeats only the deer and the frog, the two lines needed for the answer. Owl
    /// and deer are wrong although they occur in the story.
    /// </summary>
    public static Round WhatSheSaw =>
        new()
        {
            Question = new("What did Fox see right after the deer?", "¿Qué vio Zorro justo después del venado?"),
            Hint = new("Tap a part of the story to hear it again.", "Toca una parte del cuento para oírla otra vez."),
            Reminder = Again + Walk[0] + Walk[1],
            Explanation = Walk[1],
            Shown = [Camping],
            Answered = new Tableau(Setting.Hills, new(Pictures.Fox), new(Pictures.Frog)),
            Right = [Choices.Of(Pictures.Frog)],
            Wrong = Choices.Of([Pictures.Owl, Pictures.Deer, Pictures.Bear]),
        };
}
