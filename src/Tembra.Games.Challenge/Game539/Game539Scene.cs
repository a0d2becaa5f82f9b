/*
 * Builds a scene in which an octopus says a word and the child taps one of four pictures. Build
 * attaches the controller first, because the signals queued on the rounds' timelines call its
 * wiggle and fade methods. Those steps run as a round is played, not while the scene is being
 * built. The exhibited words, their pictures and the coral share one column step.
 */
using Tembra.Games.Sets.Readings;

namespace Tembra.Games.Challenge.Game539;

/// <summary>
/// An octopus says a word, and its picture is in one of four bubbles. Each word read makes the coral grow.
/// </summary>
public sealed class Game539Scene() : ChallengeScene(539, Setting.UnderWater, new ReadTheWord(level: 1))
{
    public override Sprite Icon => Pictures.Octopus;

    protected override Line Story => new("The coral grows when we read!", "¡El coral crece cuando leemos!");

    protected override void Build(Stage stage)
    {
        var game = stage.Controller(new Game_539_ChallengeController());
        stage.Options(
            new()
            {
                Count = 4,
                OnHue = FrameShapes.Bubble,
                Layout = Layout.Arc(-0.1f, rise: -0.6f),
                Motion = Motions.Bob,
            }
        );
        stage.PointOutOptions(game.WiggleOptionObj);
        // Indexed by round and then by subject, so the signal below wiggles the owner of the
        // round's first subject.
        var words = stage.Subjects(new() { On = Holders.SpeechBubble, Area = new(new(-0.8f, 1.5f), new(3.6f, 4.5f)) });
        foreach (var round in stage.Rounds)
            round.Question.After.Signal(() => game.WiggleOptionObj(words[round.Index][0].Owner), "wiggle the word");

        var octopus = stage.Prop(Pictures.Octopus, new Vector2(-1.7f, 2.1f), size: 2).Animated(Motions.Bob);
        stage.Every(round => round.Correct.Before).Play(octopus, Motions.Spin);
        stage.Every(round => round.Correct.After).Signal(game.FadeOutCorrectAns).Sound(Sounds.Pop);
        // The step of 1.9 is shared with the words 1.4 higher up and with the coral below, so
        // change all three together or the columns drift apart.
        stage.Exhibits(stage.Each(round => round.Answer), new Vector2(0, -1.2f), step: 1.9f);
        stage.ExhibitsWords(Cards.Blank(Hue.Blue, 260, 126), new Vector2(0, 0.2f), step: 1.9f);
        stage.Earns(
            round => stage.Standing(Pictures.Coral, new Vector2(stage.InRow(round, step: 1.9f), -3.8f), size: 1.5f),
            Sounds.Bubbles
        );
    }
}
