using Tembra.Games.Challenge.Stories;

namespace Tembra.Games.Challenge.Game303;

/// <summary>A story told tap by tap, whose book is put away once the first question has been asked.</summary>
public sealed class Game_303_Challange_Controller_Override : StoryIntroController
{
    public required SceneObject[] book;

    public override void QuestionFinished()
    {
        base.QuestionFinished();
        if (ChallengeId == 1)
            Array.ForEach(book, part => part.Active = false);
    }

    protected override void OnChallengeEnding(int challenge) => ClearCorrectMarkers();
}

/// <summary>A press on the book turns the page, wherever it is let go.</summary>
public sealed class Game_303_Interaction_manager_Override : StoryTap
{
    protected override void OnRelease() => Tap();
}
