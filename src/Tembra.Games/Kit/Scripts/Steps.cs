using System.Runtime.CompilerServices;

namespace Tembra.Games.Kit.Scripts;

/// <summary>
/// What happens in a section, in order: <c>Say(line).Signal(game.FadeInAllOptions).Wait(0.5)</c>. Only speech, waits
/// and demonstrations take time; everything else starts and lets the next step follow at once.
/// </summary>
public sealed class Steps
{
    /// <summary>For the last question to make room for what the game ends with.</summary>
    internal const double ClearingTime = 0.2;

    /// <summary>Between one of a row and the next, so that the eye can follow.</summary>
    private const double Apart = 0.33;

    /// <summary>For all of a row to set out, however long it is.</summary>
    private const double GatheringTime = 2;

    private const double EntranceTime = 0.5;

    /// <summary>What takes longer still travels while all cheer.</summary>
    private const double Patience = 1.6;
    private const double Breath = 0.25;

    /// <summary>Of what has no legs, such as a full basket.</summary>
    private const float LowHop = 0.7f;

    /// <summary>Without it the first sound of what is jumped over would be heard.</summary>
    private const double JumpTime = 0.1;

    /// <summary>A sound that is cut off by what is told has ended by the time at which play goes on.</summary>
    private const double SoundTime = 8;

    /// <summary>In which what they show fades in, and what they hide fades out.</summary>
    private const double ChangeTime = 0.2;

    private readonly List<Action<Pen>> steps = [];
    private readonly List<(Line Line, Speaker Speaker)> lines = [];
    private readonly List<(SceneObject Thing, AnimationClip Clip)> played = [];
    private Steps[]? members;
    private int turns;

    /// <summary>Whether what enters comes after what entered before it, as in an ending.</summary>
    internal bool ComeInTurn { get; set; }

    /// <summary>What comes in turn.</summary>
    internal List<(SceneObject Thing, int Turn)> Joining { get; } = [];

    internal bool IsEmpty => steps.Count == 0 && !WasCleared;
    internal bool WasCleared { get; private set; }

    /// <summary>What moves on the spot, and how, or may do so again.</summary>
    internal IEnumerable<(SceneObject Thing, AnimationClip Clip)> Played => played;

    /// <summary>All that is said.</summary>
    internal Line Words => Line.Join(lines.Select(said => said.Line));

    /// <summary>Drops the steps so far, such as the speech that the kit has written.</summary>
    public Steps Clear()
    {
        steps.Clear();
        lines.Clear();
        WasCleared = true;
        foreach (var member in members ?? [])
            member.Clear();
        return this;
    }

    /// <summary>Puts other steps before all that is here already.</summary>
    internal Steps BeginWith(Steps others)
    {
        steps.InsertRange(0, others.steps);
        lines.InsertRange(0, others.lines);
        return this;
    }

    /// <summary>Changes what is said first, and leaves all that comes with it.</summary>
    internal void Reword(Line line)
    {
        lines[0] = (line, Speaker.Narrator);
        steps[0] = pen => pen.Say(Voice.Clip(line, pen.Language, Speaker.Narrator), Breath);
    }

    public Steps Say(Line line, Speaker speaker = Speaker.Narrator)
    {
        if (line.IsEmpty)
            return this;
        foreach (var list in members ?? [this])
            list.lines.Add((line, speaker));
        return SayLater(() => line, speaker);
    }

    /// <summary>Says again what is said in other steps, without anything else that they do.</summary>
    public Steps SayAgain(Steps others)
    {
        foreach (var (line, speaker) in others.lines)
            Say(line, speaker);
        return this;
    }

    public Steps Wait(double seconds) => Add(pen => pen.Time += seconds);

    public Steps Signal(Action call, [CallerArgumentExpression(nameof(call))] string name = "") =>
        Add(pen => pen.Signal(call, name));

    /// <summary>A sound, which is cut off if the section ends first.</summary>
    public Steps Sound(AudioClip clip) => Add(pen => pen.Rig.SfxTrack.Add(pen.Time, clip));

    public Steps Show(SceneObject thing) => Signal(() => thing.ComeSoftly(ChangeTime), $"show {thing.Name}");

    public Steps Hide(SceneObject thing) => Signal(() => thing.GoSoftly(ChangeTime), $"hide {thing.Name}");

    public Steps Effect(Effect effect, Vector2 at, float scale = 1) =>
        Signal(() => effect.PlayAt(at, scale), effect.Name);

    /// <summary>An effect wherever the object then is.</summary>
    public Steps Effect(Effect effect, SceneObject at, float scale = 1) =>
        Signal(() => effect.PlayAt(at.Position, scale), effect.Name);

    /// <summary>Plays one of <see cref="Motions"/>, or any other clip, once.</summary>
    public Steps Play(SceneObject thing, AnimationClip clip)
    {
        foreach (var list in members ?? [this])
            list.played.Add((thing, clip));
        return Signal(() => thing.Play(clip), $"{thing.Name} {clip.Name}");
    }

    /// <summary>Comes after all before it, or with its fellow in another row, while the next step follows.</summary>
    internal Steps Joins(SceneObject thing)
    {
        var last = Joining.FindLast(other => other.Thing.Parent == thing.Parent).Turn;
        var fellow = Joining.FindIndex(other => other.Turn > last && BelongTogether(other.Thing, thing));
        var turn = fellow < 0 ? ++turns : Joining[fellow].Turn;
        Joining.Add((thing, turn));
        return Add(pen =>
        {
            var start = pen.Time + ClearingTime / 2 + (turn - 1) * Math.Min(Apart, GatheringTime / turns);
            pen.Rig.Signals.Add(start, thing.Enter, $"{thing.Name} joins the others");
            pen.Gathered = Math.Max(pen.Gathered, start + EntranceTime);
        });
    }

    /// <summary>
    /// Two rows are taken for groups and their numbers where they have a column in common. If both are equally large
    /// there, one row only goes on from the other.
    /// </summary>
    private static bool BelongTogether(SceneObject one, SceneObject other)
    {
        const float Aside = 0.2f;
        const float Larger = 0.01f;
        return IsInRow(one)
            && IsInRow(other)
            && Math.Abs(one.Position.X - other.Position.X) < Aside
            && Vector2.Distance(one.Picture().Sprite!.Size, other.Picture().Sprite!.Size) > Larger;

        static bool IsInRow(SceneObject thing) => thing.Parent?.Name is Reunion.Row or Exhibition.Board;
    }

    /// <summary>Something is on its way for that long.</summary>
    internal Steps Expect(double seconds) => Add(pen => pen.Arrivals.Add(pen.Time + seconds));

    /// <summary>Waits for all who join the others, and for whatever else will soon be where it goes.</summary>
    internal Steps Settle() =>
        Add(pen =>
            pen.Time = pen
                .Arrivals.Where(time => time <= pen.Time + Patience)
                .Append(pen.Time)
                .Append(pen.Gathered)
                .Max()
        );

    public Steps Trigger(SceneObject thing, string trigger) =>
        Signal(() => thing.Require<Animator>().SetTrigger(trigger), $"{thing.Name} {trigger}");

    public Steps Gesture(Rig figure, string gesture) => Trigger(figure.Owner, gesture);

    /// <summary>
    /// Sends an object to a place, in a hop if given a height. Who stands on the ground and has far to go takes several,
    /// and in an ending, nothing slides there by itself.
    /// </summary>
    public Steps Move(SceneObject thing, Vector2 to, double seconds, float hop = 0) =>
        Signal(
                () =>
                    thing.ArcTo(
                        to,
                        Gait.TakesSeveralHops(thing, to, hop) ? 0
                            : hop == 0 && ComeInTurn && Gait.WouldSlide(thing, to) ? LowHop
                            : hop,
                        seconds
                    ),
                $"move {thing.Name}"
            )
            .Expect(seconds);

    public Steps Scale(SceneObject thing, float to, double seconds) =>
        Signal(() => thing.ScaleTo(to, seconds), $"scale {thing.Name}");

    public Steps Fade(SceneObject thing, float opacity, double seconds = 0.4) =>
        Signal(() => thing.FadeTo(opacity, seconds), $"fade {thing.Name}");

    /// <summary>The hand shows a move. It only points: what follows from the move is the scene's to play.</summary>
    public Steps Demonstrate(Move move) =>
        Signal(() => DemoHand.Show(move), $"show how to {move}").Wait(DemoHand.TimeFor(move));

    /// <summary>Leaves for another section, if the condition holds when play gets here.</summary>
    public Steps GoTo(Section section, Func<bool>? when = null) =>
        Add(pen =>
        {
            pen.Signal(
                () =>
                {
                    if (when?.Invoke() != false)
                        pen.Rig.Timeline.JumpTo(section.Start);
                },
                $"perhaps on to {section}"
            );
            pen.Time += JumpTime;
        });

    /// <summary>Stands still until the child has tapped the object, and then plays on.</summary>
    public Steps WaitForTap(SceneObject thing, List<Turn> turns)
    {
        var gate = thing.Add(new TapGate());
        turns.Add(new Turn(Moves.Move.Tap(thing)) { When = () => gate.IsWaiting });
        return Signal(gate.Close, $"wait for a tap on {thing.Name}").Wait(Breath);
    }

    /// <summary>Several lists of steps as one, to add the same steps to all.</summary>
    public static Steps Together(IEnumerable<Steps> members) =>
        new() { members = [.. members.SelectMany(member => member.members ?? [member])] };

    /// <summary>
    /// The things of a row stand out one by one, if the words that were said last name each in a sentence, or all in a
    /// list.
    /// </summary>
    /// <param name="naming">How those words end.</param>
    public Steps PicksOut(IReadOnlyList<SceneObject> row, Line naming)
    {
        foreach (var list in members ?? [this])
            list.played.AddRange(row.Select(thing => (thing, Motions.Skip)));
        return AsNamed(row.Count, naming, (place, seconds) => row[place].Play(Motions.StandOut(seconds)));
    }

    /// <summary>
    /// Does something for each part that those words name, as they name it. It is told for how long they do.
    /// </summary>
    internal Steps AsNamed(int parts, Line naming, Action<int, double> pointOut) =>
        Add(pen =>
        {
            var sentences = pen.Said.TakeLast(Phrase.Of(naming, pen.Language).Count()).ToArray();
            var names =
                sentences.Length >= parts ? sentences.Select(sentence => (sentence.Start, sentence.End))
                : sentences[^1].Text.Count(',') == parts - 1
                    ? sentences[^1].Words.TakeLast(parts).Select(word => (word.Start, word.End))
                : [];
            foreach (var (part, (start, end)) in names.Take(parts).Index())
                pen.Rig.Signals.Add(pen.SaidAt + start, () => pointOut(part, end - start), $"point out part {part}");
        });

    /// <summary>Words that are settled only as the script is laid out, when the scene has set its rules.</summary>
    internal Steps SayLater(Func<Line> line, Speaker speaker = Speaker.Narrator) =>
        Add(pen => pen.Say(Voice.Clip(line(), pen.Language, speaker), Breath));

    /// <summary>Plays another section here, the first time that play comes by, and then plays on.</summary>
    /// <param name="when">Without it, always.</param>
    internal Steps Tell(Section story, Func<bool>? when = null)
    {
        (bool isTold, Action playOn) = (false, () => { });
        story.End = () => playOn();
        return Add(pen =>
        {
            var (timeline, next) = (pen.Rig.Timeline, pen.Time + SoundTime);
            playOn = () => timeline.JumpTo(next);
            pen.Signal(
                () =>
                {
                    timeline.JumpTo(isTold || when?.Invoke() == false ? next : story.Start);
                    isTold = true;
                },
                $"tell the {story}"
            );
            pen.Time = next;
        });
    }

    internal void Write(Pen pen) => steps.ForEach(step => step(pen));

    private Steps Add(Action<Pen> step)
    {
        steps.Add(step);
        foreach (var member in members ?? [])
            member.Add(step);
        return this;
    }
}
