namespace Tembra.Games.Guided.Hinting;

/// <summary>
/// Each option is a frame, and the picture in it takes the presses and wiggles. The child may answer as soon as the
/// question is out, while the timeline plays on.
/// </summary>
public abstract class PressedPictureController : FullMarksController
{
    private const double RevealTime = 0.8;

    public override int? HintedOption => 1;

    /// <summary>In the order of the options.</summary>
    protected abstract SceneObject[] OptionPictures { get; }

    protected override HintMoments HintMoments => HintMoments.AfterPrompt | HintMoments.AfterWrongAnswer;
    protected static readonly PlayRules PressedPictureRules = PlayRules.FullMarks with
    {
        Cheer = Cheer.Reward,
        Reset = Reset.BlankFadingSprites,
    };

    public override PlayRules PlayRules => PressedPictureRules;

    public void Wiggle(int optionIndex) => OptionWiggle(optionIndex);

    public void FadeInOptions() => FadeEverySprite(Options, 1, RevealTime);

    public override void QuestionFinished()
    {
        StaticGameValues.StampTouch();
        AcceptOptionInput();
    }

    protected override SceneObject? WiggleTarget(int option) => OptionPictures[option];

    protected override SpriteRenderer FrameOf(OptionDataContainer option) => option.interactionObject.Picture();

    protected override void RevealOptions() { }

    protected override void OnCorrect(Answer answer)
    {
        PressOn(OptionPictures[answer.Index]);
        base.OnCorrect(answer);
    }
}
