/*
 * Sets up a rhyming game in which a word hangs in one bubble and the other stays empty until its
 * rhyme is found. The cards have a green and a yellow face, which GP_Game_172_ChallengeController
 * swaps when the right one is chosen. At the end the words and their rhymes come back in two rows.
 */
namespace Tembra.Games.Guided.Game172;

/// <summary>At the campsite, a bear makes up a song, and the child finds the rhyme for each of its words.</summary>
public sealed class Game172Scene()
    : GuidedScene(172, Setting.Campsite.WithoutLookalikes([Pictures.Cloud]), new Rhymes(level: 2))
{
    private const float PictureSize = 1.9f;
    private static readonly Vector2 Word = new(-0.3f, 2.5f);
    private static readonly Vector2 Rhyme = new(3, 2.5f);

    public override Sprite Icon => Pictures.TeddyBear;
    protected override Line Story =>
        new("The bear is making up a camping song!", "¡El oso está inventando una canción!");

    /// <summary>
    /// The singer beside the cards would look like one more answer. The fox has had its rhyme before the last round.
    /// </summary>
    protected override bool Suits(Round round, int challenge) =>
        !round.Offers(Pictures.Bear) && (challenge < 5 || !round.Offers(Pictures.Box));

    protected override void Build(Stage stage)
    {
        stage.OwnSubjects();
        var bear = stage.Standing(Pictures.TeddyBear, new Vector2(-3.6f, -1.2f), size: 2).Animated(Motions.Sway);
        stage.Prop(Pictures.Note, new Vector2(-2.4f, 0.9f), size: 0.8f).Animated(Motions.Bob);
        // Both bubbles are taken away before the ending, where the words return in bubbles of
        // their own.
        foreach (var place in (Vector2[])[Word, Rhyme])
            stage.Ending.Before.Hide(stage.Prop(Holders.Bubble, place, size: 3.1f, order: -2));

        // Mark and Holder must both be among the children, because the controller looks up these
        // two parts on every option.
        var style = new OptionStyle
        {
            On = Cards.Blank(Hue.Green),
            Layout = Layout.Row(y: -3.7f, width: 8.4f) with { Anchor = 0 },
            Children = [OptionPart.Mark, OptionPart.Holder],
            Mark = size => Cards.Blank(Hue.Yellow).Sprite.Fitted(size.X, size.Y),
        };
        stage.Options(style);
        foreach (var option in stage.Rounds[0].Options)
            option.Object.Part(OptionPart.Mark).Picture().Order = -1;

        var game = stage.Controller(new GP_Game_172_ChallengeController { sparkle = stage.SparklesAtOptions() });
        foreach (var round in stage.Rounds)
        {
            stage.Prop(round.Lesson.Shown[0], Word, PictureSize, round.Group);
            // The rhyme is in place from the start but hidden; filling the gap only has to switch
            // it on.
            var rhyme = stage.Prop(round.Right.Choice.Picture, Rhyme, PictureSize, round.Group).Hidden();
            round.FillsGap(() => rhyme.Active = true, at: rhyme);
        }
        // This row and the one below share the step of 1.95, so each word stands above its own
        // rhyme.
        stage.Reunites(
            round => Holders.Bubble.With(round.Lesson.Shown[0]).Resting(Posture.Floats),
            level: 1.9f,
            step: 1.95f
        );
        stage.Reunites(round => round.Answer, level: -3.8f, step: 1.95f, size: 1.7f);
        stage.PointOutOptions(game.WiggleOption);
        stage.Every(round => round.Correct.Before).Play(bear, Motions.Hop);
    }
}
