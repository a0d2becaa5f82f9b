/*
 * Turns a tap on a part of the alphabet book into what the book and the game do next. The first
 * tap on the cover fetches the book, further ones turn pages, a tap on the letter reads it aloud,
 * and the green button puts the book away. The parts share their state through the controller:
 * CanClickTheBook and IsLetterPromotOn lock all of them at once, and CloseBookClickChange tells
 * whether the book is out.
 */
using Tembra.Games.Challenge.Sets.LetterBooks;

namespace Tembra.Games.Challenge.Game622;

/// <summary>One part of the book that can be tapped. After each tap the whole book rests for a moment.</summary>
public sealed class Game_622_Latest_BookInteraction : Tappable
{
    private const double RestTime = 1.1;

    public required ObjectType objectType;
    public required LetterBook bookANimator;
    public required Override_Game_622_New_ChallengeController game_622_New_ChallenegeController;

    public enum ObjectType
    {
        leftPage,
        rightPage,
        letterPage,
        closeBook,
        greenButton,
    }

    public override bool IsOpen =>
        StaticGameValues.CanClickGameOptions && Game is { CanClickTheBook: true, IsLetterPromotOn: false };

    private Override_Game_622_New_ChallengeController Game => game_622_New_ChallenegeController;

    protected override void OnPress() => ShowPressed(IsOpen);

    protected override void OnRelease() => ShowPressed(false);

    protected override void Act()
    {
        switch (objectType)
        {
            case ObjectType.letterPage:
                // Returns before the rest below, since reading has a lock of its own that lasts as
                // long as the sound.
                ReadAloud(bookANimator.Page);
                return;
            case ObjectType.leftPage:
                Flip("MoveToPreviousPage");
                break;
            case ObjectType.rightPage:
            // The cover turns to the first page only once Fetch has set the flag. Otherwise the
            // tap falls through to the next case and fetches the book.
            case ObjectType.closeBook when Game.CloseBookClickChange:
                Flip("MoveToNextpage");
                break;
            case ObjectType.closeBook:
                Fetch();
                break;
            default:
                PutAway();
                break;
        }

        // The game keeps the time, since this part may be hidden by now.
        Game.CanClickTheBook = false;
        Game.After(RestTime, Enableclick);
    }

    private void ShowPressed(bool isPressed)
    {
        if (objectType == ObjectType.greenButton)
            BookButton.Show(Owner, isPressed);
    }

    private void ReadAloud(int page)
    {
        // Pages count from 1, so page 3 uses Readings[2] and Highlight_3. Page 0 is the closed
        // book and has no reading; Flip keeps the areas shut there.
        var promptAudio = bookANimator.Readings[page - 1];
        Game.IsLetterPromotOn = true;
        bookANimator.Highlight.SetTrigger($"Highlight_{page}");
        Game.PlayAudioLipSyncwithoutimeline(promptAudio);
        Game.After(promptAudio.Length, EnableClicksAfterLetterPrompt);
    }

    private void Flip(string trigger)
    {
        Game.audioManagerInstance.PlayAudioClip(Sounds.PageTurn);
        bookANimator.SetTrigger(trigger);
        // Relies on Page being the new page once the trigger is set. At page 0 only the cover can
        // be tapped, and on later pages only the areas inside.
        bookANimator.AreasAreOpen = bookANimator.Page > 0;
        bookANimator.Cover.Require<Collider>().Enabled = bookANimator.Page == 0;
    }

    private void Fetch()
    {
        bookANimator.SetTrigger("MoveBookToCenter");
        bookANimator.GreenButton.PoofIn();
        Game.CloseBookClickChange = true;
        Game.FadeObjectsWhenClickedCloseBook();
    }

    private void PutAway()
    {
        bookANimator.SetTrigger("TouchGreenButton");
        bookANimator.SetTrigger("MoveBookSide");
        // Shuts the pages and the cover and marks the book as put away. The cover opens again
        // after RestTime, which is longer than the 0.7 seconds that the controller waits before it
        // shows the options.
        bookANimator.AreasAreOpen = bookANimator.Cover.Require<Collider>().Enabled = Game.CloseBookClickChange = false;
        bookANimator.GreenButton.PoofOut();
        Game.FadeInObjectsWhenClickedGreenButton();
        Game.After(RestTime, EnableclickForCloseBook);
    }

    private void Enableclick() => Game.CanClickTheBook = true;

    private void EnableClicksAfterLetterPrompt() => Game.IsLetterPromotOn = false;

    private void EnableclickForCloseBook() => bookANimator.Cover.Require<Collider>().Enabled = true;
}
