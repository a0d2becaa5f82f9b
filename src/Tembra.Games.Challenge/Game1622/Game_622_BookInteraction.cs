/*
 * Moves the book between its place at the side, the centre and its pages, and hides the answers
 * while it is in use. A tap reaches HandleBook, which fetches the book, turns a page, reads aloud
 * or puts it away. Putting away takes several frames: PutAway raises greenButtonTouch, and
 * OnUpdate finishes the job once the book reports that it is closed. The controller's IsReading
 * follows along, so that cards and idle prompts rest meanwhile.
 */
using Tembra.Games.Challenge.Sets.LetterBooks;

namespace Tembra.Games.Challenge.Game1622;

/// <summary>
/// Answers taps on the book's parts. Each takes a tap only while the book is at rest in a state that it suits.
/// </summary>
public sealed class Game_622_BookInteraction : Component
{
    private const double FadeTime = 0.25;
    private const double ReturnDelay = 0.4;
    private const double AfterReading = 1;

    public required LetterBook book;
    public required Game_622_ChallangeController _controller;
    public required Game_622_Keyboard_Accessibility game_622_Keyboard_Accessibility;
    public required AudioClip pageTurn;

    public BookHelp? help;

    /// <summary>The green button was pressed, and the book is still closing.</summary>
    private bool greenButtonTouch;

    public bool IsOpen =>
        _controller.IntroEnd
        && StaticGameValues.CanClickGameOptions
        && book.CurrentState is not null
        && !greenButtonTouch;

    private SceneObject oppBook => book.Cover;

    public void HandleBook(SceneObject page)
    {
        // The button and the text are tested first, since neither depends on where the book lies.
        // What remains is the cover or a page.
        if (page == book.GreenButton.Owner)
            PutAway();
        else if (page == book.TextArea)
            Run(ReadAloud);
        else if (book.CurrentState == LetterBook.Aside)
            Fetch();
        else
        {
            // Closed counts as page 0, so the cover leads to page 1. Going left from page 1 gives
            // 0, and going right from the last page gives PageCount + 1; both close the book, but
            // leave it in the centre because greenButtonTouch stays false.
            int wanted = book.Page + (page == book.LeftPage ? -1 : 1);
            _controller.audioManagerInstance.PlayAudioClip(pageTurn);
            book.SetTrigger(wanted is < 1 or > LetterBook.PageCount ? "TouchGreenButton" : $"Page{wanted}");
        }
    }

    protected override void OnUpdate()
    {
        CheckState();
        if (!greenButtonTouch || book.CurrentState != LetterBook.Closed)
            return;
        // Lowered before the trigger is sent, or the next frame could send it again while the book
        // is still closed.
        greenButtonTouch = false;
        book.SetTrigger("TouchGreenButton");
        After(ReturnDelay, () => FadeOutAfterBook(1, colliderActiveStatus: true));
    }

    private void CheckState()
    {
        // An open book must not take taps on its cover, which would count as a step to the right.
        oppBook.Require<Collider>().Enabled = book.CurrentState is LetterBook.Aside or LetterBook.Closed;
        book.AreasAreOpen = book.Page > 0;
    }

    private void Fetch()
    {
        book.GreenButton.PoofIn();
        game_622_Keyboard_Accessibility.ReplaceBookElements(oppBook, isbookClicked: true);
        book.SetTrigger("MoveBookToCenter");
        help!.Say();
        FadeOutAfterBook(0, colliderActiveStatus: false);
    }

    private void PutAway()
    {
        // Shuts IsOpen at once, so no other tap can disturb the closing book. A book that is
        // closed already needs no trigger here; OnUpdate sends the only one.
        greenButtonTouch = true;
        book.GreenButton.PoofOut();
        game_622_Keyboard_Accessibility.ReplaceBookElements(oppBook, isbookClicked: false);
        if (book.Page > 0)
            book.SetTrigger("TouchGreenButton");
    }

    private async Task ReadAloud()
    {
        // Pages count from 1 and readings from 0, so page 3 takes reading 2. At page 0 the index
        // would be -1.
        var readText = book.Readings[book.Page - 1];
        _controller.CloseOptions();
        _controller.timeLineControllerInstance.Pause();
        book.Highlight.SetTrigger($"Highlight_{book.Page}");
        _controller.audioManagerInstance.PlayAudioClipForLipSync(readText);
        // Input stays shut for the whole clip and one second more, so that no answer cuts into the
        // reading.
        await Delay(readText.Length + AfterReading);
        _controller.PauseTimeline();
        _controller.AcceptOptionInput();
    }

    /// <summary>
    /// Hides what the child answers with, or brings it back. The answer found first stays out of reach.
    /// </summary>
    private void FadeOutAfterBook(float fadeVal, bool colliderActiveStatus)
    {
        var game = _controller;
        game.IsReading = !colliderActiveStatus;
        game.FadeEach(game.AllOptions, fadeVal, FadeTime);
        game.ManageOptionColliderActivation(colliderActiveStatus);
        // Must follow the line that switches the colliders, which may just have turned this one on
        // again. Without a first answer, nothing happens.
        game.CorrectAnsOpp2?.Require<Collider>().Enabled = false;
        if (game.HasBoxes)
        {
            game.FadeEach(game.dashedBoxes, fadeVal, FadeTime);
            // While a box is free, the button goes to its dim level in both directions; only a lit
            // button fades out and in with the rest.
            game.Fade(game.ButtonPicture, game.AllOccupied ? fadeVal : Game_622_ChallangeController.Dim, FadeTime);
            // The book has its own button in the same place.
            game.CheckButton.Require<Collider>().Enabled = colliderActiveStatus && game.AllOccupied;
        }
        if (colliderActiveStatus)
            game.WaitForAnswer();
    }
}
