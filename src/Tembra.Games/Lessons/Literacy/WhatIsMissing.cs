/*
 * Shows a row of things, takes one away and asks for it, with wrong choices both from the rest of
 * the row and from things that were not in it.
 */
using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Lessons.Literacy;

/// <summary>
/// The child hears a few things named, and remembers which of them has gone. Later ones are all of a kind.
/// </summary>
public sealed class WhatIsMissing(int level) : Lesson(Strand.Vocabulary, level)
{
    public override int Months => ByLevel(43, 48, 52, 56);
    public override Line Title => new("What is missing?", "¿Qué falta?");
    public override Line Invitation => new("Let's look and remember!", "¡Vamos a mirar y a recordar!");

    protected override Round MakeRound(Dealer dealer)
    {
        var kinds = Kind.All;
        // Up to level 2 this gives five things, one from each of five kinds; above that, all the
        // members of one kind, which must be at least as many as the row is long.
        var things = dealer.Shuffled(
            Level <= 2 ? kinds.Take(5).Select(kind => dealer.Any(kind.Members)) : dealer.Rising(kinds.Take(4)).Members
        );
        var row = things[..ByLevel(3, 4, 3, 4)];
        var gone = dealer.Fresh(row);
        // At level 2, five things and a row of four leave one unseen thing and three from the row
        // as wrong choices.
        return new()
        {
            Question = new("One thing is gone. What is missing?", "Una cosa desapareció. ¿Qué falta?"),
            Hint = new("Think of what you saw before.", "Piensa en lo que viste antes."),
            Explanation = Says($"It was {gone.English.The}!", $"¡Era {gone.Spanish.The}!"),
            Reminder = new("Think of what you saw before.", "Piensa en lo que viste antes."),
            Shown = [.. row.Select(thing => thing.Sprite)],
            Quantities = [.. row.Select(thing => new Quantity(thing, 1))],
            Right = [Choices.Of(gone)],
            Wrong = Choices.Of([.. things.Except(row), .. row.Except([gone])]),
        };
    }
}
