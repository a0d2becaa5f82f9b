namespace Tembra.Games.Sets.LetterBooks;

/// <summary>
/// The picture on the open page, which has the page read aloud. If it is what the child has been asked for, she has
/// answered: the book is put away, and the same picture is chosen on the table.
/// </summary>
internal sealed class PagePicture(LetterBook book, Func<bool> takesTap, Func<StagedOption?> answer) : Tappable
{
    public override bool IsOpen => takesTap();

    protected override void Act()
    {
        book.Picture.Play(Motions.Squash);
        if (answer() is { Object: var card })
            Run(() => Choose(card.Require<InteractionManager>()));
        else
            book.TextArea.Require<Tappable>().Tap();
    }

    private async Task Choose(InteractionManager card)
    {
        book.GreenButton.Owner.Require<Tappable>().Tap();
        await Wait.Until(() => card.AwaitsTap);
        card.Tap();
    }
}
