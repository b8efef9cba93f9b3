namespace Client.Net;

/// <summary>Answers a request in place of its server: with a reply code, or with the messages of a reply.</summary>
public delegate object? DelegateMock(NRpcParams request);

/// <summary>Changes the reply that a server has given.</summary>
public delegate object? DelegateMockPart(NRpcParams request, NRpcParams response);

/// <summary>Stands in for servers while panels are tried out. A player's client takes no such answers, so registering one does nothing here.</summary>
public sealed class NNetMock : Component
{
    private const float AnswerTime = 0.1f;

    private readonly Dictionary<string, DelegateMock> m_mockMap = [];
    private readonly Dictionary<string, DelegateMockPart> m_partMockMap = [];

    public static NNetMock? Instance { get; private set; }

    public static void Initialize()
    {
        var node = new Node("NetMock");
        node.Keep();
        node.Add<NNetMock>();
    }

    public NNetMock Register(string name, DelegateMock mock) => this;

    public NNetMock RegisterPart(string name, DelegateMockPart mock) => this;

    public bool IsMock(string name) => m_mockMap.ContainsKey(name);

    public bool IsMockPart(string name) => m_partMockMap.ContainsKey(name);

    public void Mock(string name, NRpcParams request, DelegateRPC? callback) =>
        Invoke(() => Answer(m_mockMap[name](request), callback), AnswerTime);

    public void MockPart(string name, NRpcParams request, NRpcParams response, DelegateRPC? callback) =>
        Answer(m_partMockMap[name](request, response), callback);

    protected override void Awake() => Instance = this;

    private static void Answer(object? answer, DelegateRPC? callback) => callback?.Invoke(answer as int? ?? 0, answer as NRpcParams ?? []);
}
