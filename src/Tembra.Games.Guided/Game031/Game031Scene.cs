/*
 * Builds a word game in which shells stand for syllables. Rounds with an intro get one tappable
 * shell per syllable and a set of timeline sections: the question and its prompt, a reaction for
 * each syllable, and the real question that follows. The starts of these sections are written into
 * the controller's arrays, and the ends call back into the controller, which pauses or jumps
 * between them. The other rounds keep their shells hidden until the answer fills the gap. In both
 * kinds, the shells are picked out along with the explanation.
 */
using Tembra.Games.Kit.Pieces;
using static Tembra.Games.Guided.Game031.GP_Game_031_OverrideScript;

namespace Tembra.Games.Guided.Game031;

/// <summary>
/// Under the sea, the child claps out a word on shells, and then taps the shell that says how many parts it has.
/// </summary>
public sealed class Game031Scene() : GuidedScene(31, Setting.UnderWater, new Syllables(level: 3))
{
    private static readonly Line TapShells = new(
        "Tap each shell to hear a part of the word.",
        "Toca las conchas de mar una por una para oír las sílabas."
    );

    public override Sprite Icon => Holders.Shell;

    protected override Line Story => new("These shells love to clap!", "¡A estas conchas de mar les encanta aplaudir!");

    protected override void Build(Stage stage)
    {
        stage.Subjects(
            new()
            {
                On = Holders.Bubble,
                Area = new(new(-2.2f, 0.4f), new(2.2f, 4.6f)),
                Motion = Motions.Bob,
            }
        );
        stage.Options(
            new()
            {
                On = Holders.Shell,
                Layout = Layout.Ground(y: -3.9f),
                Size = new(2.3f),
            }
        );

        // Each word comes back with its number behind it.
        stage.Reunites(round => Holders.Shell.With(round.Lesson.Shown[0]), level: -3.8f, step: 2, size: 1.85f);
        // Uses the same step of 2 as the row of words, so that each answer stands above its own
        // shell.
        foreach (var round in stage.Rounds)
            stage.Reunites([round.Answer], level: -1.95f, size: 1.7f, middle: stage.InRow(round, 2));
        stage.Cast.AvatarSide.Active = true;

        // The arrays start empty because the sections need the controller's methods as their ends;
        // they are filled afterwards, and stay unfilled for rounds without an intro.
        var game = stage.Controller(
            new GP_Game_031_OverrideScript
            {
                oppWiseIntroTime = new OppIntroTime[stage.Rounds.Count],
                introPromptTime = new double[stage.Rounds.Count],
                bubbleChallengeTime = new double[stage.Rounds.Count],
                introTutorailHand = Hand(stage),
                oppThreeHandPointer = Hand(stage),
                host = stage.Cast.Host.Owner,
                avatarDataObj = DivingGear.Look,
            }
        );
        foreach (var round in stage.Rounds)
            if (HasIntro(round.Number))
                WriteIntro(stage, game, round);
            else
                ShowParts(stage, round);
    }

    private static void WriteIntro(Stage stage, GP_Game_031_OverrideScript game, StagedRound round)
    {
        var word = SplitWord.Of(round.Lesson.Shown[0], stage.Language);
        var shells = Places(word).Select(feet => Shell(stage, round, feet).Touchable()).ToList();
        // Both hands are put at the grip of a tap on the first shell, the one that the controller
        // insists on.
        round.Prepare(() =>
            game.introTutorailHand.Position = game.oppThreeHandPointer.Position = Move.Tap(shells[0]).Grip
        );
        // Colliders start off and are switched on by the controller when it waits for a tap, so an
        // enabled collider also tells that this shell's move is possible now.
        foreach (var shell in shells)
        {
            shell.Require<Collider>().Enabled = false;
            shell.Add(new GP_Game_031_OpportunityIntroInteraction());
            stage.ComesFirst(round, [Move.Tap(shell)], () => shell.Require<Collider>().Enabled);
        }

        var (asking, prompt) = (stage.AskAfterActivity(round), round.Section("intro prompt"));
        // Both say the same and end alike, so that after a prompt the hand returns and the
        // timeline waits again.
        foreach (var section in (Section[])[round.Question, prompt])
        {
            section.Speech.Say(Wording.Named(word.Thing) + TapShells);
            section.End = game.IntroQuestionFinished;
        }

        // One start per syllable, in the order of the word. A word of three syllables gives three
        // entries, and the second tap plays the second syllable whichever shell it hits.
        List<double> reactions = [];
        foreach (var syllable in word.OneByOne)
        {
            var reaction = round.Section($"syllable {reactions.Count + 1}");
            reaction.Speech.Sound(Sounds.Clap).Wait(0.15).Say(syllable);
            // Without this end the timeline would run on into the next section instead of waiting
            // for a tap.
            reaction.End = game.JumpToNextOption;
            reactions.Add(reaction.Start);
        }

        ClapAlong(round, word, shells);
        shells.ForEach(shell => asking.Before.Effect(Fx.Bubbles, shell));
        asking.Before.Sound(Sounds.Bubbles).Signal(game.AvatarSwitch).Wait(1);
        // The zero-based index matches the controller's challenge number minus one. The number of
        // reactions equals that of the shells, so the intro ends when all are tapped.
        game.oppWiseIntroTime[round.Index] = new(reactions, shells);
        (game.introPromptTime[round.Index], game.bubbleChallengeTime[round.Index]) = (prompt.Start, asking.Start);
    }

    /// <summary>The child has clapped by itself: the shells come with the answer.</summary>
    private static void ShowParts(Stage stage, StagedRound round)
    {
        var word = SplitWord.Of(round.Lesson.Shown[0], stage.Language);
        // Made now, so that the explanation can refer to them, but hidden, as their number would
        // give the answer away.
        var shells = Places(word).Select(feet => Shell(stage, round, feet).Hidden()).ToList();
        round.FillsGap(() => shells.ForEach(shell => shell.Active = true));
        ClapAlong(round, word, shells);
    }

    /// <summary>
    /// A shell claps with each part of the word as it is explained. The last words tell the parts and their number.
    /// </summary>
    private static void ClapAlong(StagedRound round, SplitWord word, List<SceneObject> shells) =>
        round.Solved.Speech.PicksOut(shells, word.Slowly + Patter.Count(word.Syllables));

    /// <summary>
    /// One place per syllable, so the shells can be counted for the answer.
    /// </summary>
    private static Vector2[] Places(SplitWord word) => Layout.Row(y: -1.5f, width: 6.6f).Places(word.Syllables, 0);

    private static SceneObject Shell(Stage stage, StagedRound round, Vector2 feet) =>
        stage.Standing(Holders.Shell, feet, size: 1.6f, round.Group);

    /// <summary>
    /// The outer object is placed, shown and hidden, while the figure inside it is what the
    /// controller fades.
    /// </summary>
    private static SceneObject Hand(Stage stage)
    {
        var hand = new SceneObject("Hand", stage.Play);
        stage.Prop(Controls.PointingHand, Vector2.Zero, parent: hand, order: 20).AsFigure();
        return hand.Animated(Motions.Bounce).Hidden();
    }
}
