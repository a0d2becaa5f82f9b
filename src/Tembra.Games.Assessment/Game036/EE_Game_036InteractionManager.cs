namespace Tembra.Games.Assessment.Game036;

/// <summary>A picture, which a tap selects, or the white page, which hands the selected picture in.</summary>
public sealed class EE_Game_036InteractionManager : GameOption<EE_Game_036ChallengeController>
{
    public const string PageName = "White_Page";

    /// <summary>Veils a picture that has been tried and was not taken. The page has none.</summary>
    public SpriteRenderer? incorrectOption;
    public SceneObject? sparkleEffect;

    protected override void SubmitTap()
    {
        if (Owner.Name != PageName)
        {
            Game.StoreTouchedObject(Owner);
            // Who carries it to the page has already done both.
            if (Game.whitePage.IsPulledOnto())
                Game.CheckForCorrectAnswer(sequanceId);
        }
        else if (Game.tempObjectClicked is { } selected)
            Game.CheckForCorrectAnswer(selected.Require<InteractionManager>().sequanceId);
    }
}
