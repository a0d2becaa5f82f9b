namespace Tembra.Games.Challenge.Stories;

/// <summary>A story told tap by tap, whose book is put away once the first question has been asked.</summary>
public abstract class PutAwayBookController : StoryIntroController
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
