namespace Tembra.Games.Guided.Game062;

/// <summary>A bird takes each right answer away. The demonstration plays its feedback like any other answer.</summary>
public sealed class GP_Game_062_ChallengeController : GuidedTapController
{
    private const double WrongAnswerFade = 0.5;

    public override Demonstration Demonstration => Demonstration.Jumps;
    public override int? FixedDemoOption => 1;

    protected override Mouths Mouths => Mouths.SecondAfterIntro;
    protected override Cheer Cheer => IsDemonstrating ? Cheer.Holder : Cheer.Holder | Cheer.Mark;
    protected override Reset Reset => Reset.BlankPictures | Reset.HideMarks;
    protected override double SkipFadeTime => 0.75;
    protected override bool RefreshesOptionsAtEnd => true;

    public void ChangeMouthAtEndGame() => SwitchToFirstMouthResolver();

    public void DeactivateCorrectOptionBeforeBirdFly() => OptionObject(Math.Max(ansId, 0)).Active = false;

    /// <summary>Fades the first wrong option away.</summary>
    public void CheckInWrongAns()
    {
        if (Options.FirstOrDefault(option => !option.IsCorrect) is { } wrong)
            FadeOutOptionSprites(wrong, WrongAnswerFade, 0);
    }

    protected override void OnChallengeStarting(int challenge) => FadeInAllOptions();
}
